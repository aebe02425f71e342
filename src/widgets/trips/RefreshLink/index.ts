export { RefreshLink } from './RefreshLink';
