export * from './localize';
export * from './useLocalization';
