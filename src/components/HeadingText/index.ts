export { HeadingText, type HeadingLevel } from './HeadingText';
