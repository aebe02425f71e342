export { AppTermsScreen } from './AppTermsScreen';
