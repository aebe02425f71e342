export { BundleSectionScreen } from './BundleSectionScreen';
