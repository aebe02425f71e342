export { App } from './App';
export { openScreenFromUrl } from './openScreenFromUrl';
export { showPhoneFrame } from './phoneFrame';
export { start } from './start';
