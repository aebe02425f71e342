export { BundleLink } from './BundleLink';
