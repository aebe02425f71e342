export { CancellationProcessedScreen } from './CancellationProcessedScreen';
