export { CompactText, useCompactScale } from './CompactText';
