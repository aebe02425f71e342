export { ClearCartDialog } from './ClearCartDialog';
