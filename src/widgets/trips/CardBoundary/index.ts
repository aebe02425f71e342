export { CardBoundary } from './CardBoundary';
