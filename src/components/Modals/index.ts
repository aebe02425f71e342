export { Modals } from './Modals';
export { useRunWithLoading } from './useRunWithLoading';
