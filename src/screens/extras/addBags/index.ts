export { AddBagsScreen } from './AddBagsScreen';
