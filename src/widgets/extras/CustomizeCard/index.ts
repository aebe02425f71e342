export { type CardLine, CustomizeCard } from './CustomizeCard';
