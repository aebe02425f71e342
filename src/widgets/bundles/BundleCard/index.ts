export { BundleCard } from './BundleCard';
