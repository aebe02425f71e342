export { CustomizeSeatCard } from './CustomizeSeatCard';
