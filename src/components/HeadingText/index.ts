export { type HeadingLevel, HeadingText } from './HeadingText';
