export { fees } from './en/fees';
export { localize, type TextKey } from './localize';
export { useLocalization } from './useLocalization';
