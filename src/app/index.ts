export { App } from './App';
export { followAddress } from './followAddress';
export { showPhoneFrame } from './phoneFrame';
export { start } from './start';
