export { SwitchTabView } from './SwitchTabView';
export type { Tab } from './TabPill';
