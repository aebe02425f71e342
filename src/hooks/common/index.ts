export { useEffectOnce, useEffectOnceWhenMet, useEffectSkipFirst } from './effects';
export { openBrowser } from './openBrowser';
export { setSelectedTab, usePageFocusAccessibility } from './tabFocus';
export { useCheckedForm } from './useCheckedForm';
export { useDebounceCallback } from './useDebounceCallback';
export { useError } from './useError';
export { useKeyboardVisible } from './useKeyboardVisible';
export { useNewestCallback } from './useNewestCallback';
export { logOpening, useScreenLog } from './useScreenLog';
