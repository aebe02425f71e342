export { InformativeDialog, type InformativeDialogProps } from './InformativeDialog';
