export { SelectedFlightsScreen } from './SelectedFlightsScreen';
