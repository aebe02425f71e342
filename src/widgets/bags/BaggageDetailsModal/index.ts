export { BaggageDetailsModal } from './BaggageDetailsModal';
