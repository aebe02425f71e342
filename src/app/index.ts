export { App } from './App';
export { openToggles } from './openToggles';
export { start } from './start';
