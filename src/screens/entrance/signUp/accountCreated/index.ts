export { AccountCreatedScreen } from './AccountCreatedScreen';
