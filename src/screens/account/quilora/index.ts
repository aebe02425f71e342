export { QuiloraScreen } from './QuiloraScreen';
