export { GatingScreen } from './GatingScreen';
