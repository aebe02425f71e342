export { HeaderSafeScrollView } from './HeaderSafeScrollView';
