export { useBottomInsetStyle } from './useBottomInsetStyle';
