export { BagCard } from './BagCard';
