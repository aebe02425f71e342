export { ErrorDialog } from './ErrorDialog';
