export { EditAccountInformationScreen } from './EditAccountInformationScreen';
