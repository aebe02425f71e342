export { CardFailure } from './CardFailure';
export { CardNotice } from './CardNotice';
export { RefreshLink } from './RefreshLink';
