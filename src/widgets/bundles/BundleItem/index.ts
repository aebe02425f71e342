export { BundleItem } from './BundleItem';
