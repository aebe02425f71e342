export { BundleCard } from './BundleCard';
export { BundleLink } from './BundleLink';
export { BundleSelectionSheet } from './BundleSelectionSheet';
