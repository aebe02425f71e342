export { type HeadingLevel, HeadingText } from './HeadingText';
export { usePageTitle } from './usePageTitle';
