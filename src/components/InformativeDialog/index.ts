export { InformativeDialog } from './InformativeDialog';
