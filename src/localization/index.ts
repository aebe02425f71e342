export { localize, type TextKey } from './localize';
export { useLocalization } from './useLocalization';
