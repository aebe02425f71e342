export { InfoMessageView } from './InfoMessageView';
