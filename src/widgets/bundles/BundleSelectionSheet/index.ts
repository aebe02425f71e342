export { BundleSelectionSheet } from './BundleSelectionSheet';
