export { LimitedText, LONG_WORD_SCALE, useTextScale } from './LimitedText';
