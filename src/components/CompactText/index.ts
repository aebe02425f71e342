export { COMPACT_SCALE, CompactText, LONG_WORD_SCALE, useCompactScale } from './CompactText';
