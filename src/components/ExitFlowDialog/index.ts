export { ExitFlowDialog } from './ExitFlowDialog';
