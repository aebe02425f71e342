export { BagCard } from './BagCard';
export { BaggageDetailsModal } from './BaggageDetailsModal';
export { formatName } from './formatName';
export { PassengerBaggageCheckbox } from './PassengerBaggageCheckbox';
export { PassengerBaggageRow } from './PassengerBaggageRow';
