export { HeadingText } from './HeadingText';
export { usePageTitle } from './usePageTitle';
