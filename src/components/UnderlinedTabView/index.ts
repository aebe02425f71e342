export { UnderlinedTabView } from './UnderlinedTabView';
