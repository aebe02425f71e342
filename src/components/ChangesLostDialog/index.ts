export { ChangesLostDialog } from './ChangesLostDialog';
