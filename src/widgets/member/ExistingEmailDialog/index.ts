export { ExistingEmailDialog } from './ExistingEmailDialog';
