export { CustomizeBagCard } from './CustomizeBagCard';
