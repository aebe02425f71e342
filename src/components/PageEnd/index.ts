export { usePageEnd } from './usePageEnd';
