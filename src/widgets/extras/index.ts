export { CustomizeBagCard } from './CustomizeBagCard';
export { CustomizeSeatCard } from './CustomizeSeatCard';
