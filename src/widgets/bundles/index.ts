export { BundleCard } from './BundleCard';
export { BundleItem } from './BundleItem';
export { BundleLink } from './BundleLink';
export { BundleSelectionSheet } from './BundleSelectionSheet';
