export { COMPACT_SCALE, CompactText, useCompactScale } from './CompactText';
