export { Modals } from './Modals';
export { useWrite } from './useWrite';
