export { BoardingPassScreen } from './BoardingPassScreen';
