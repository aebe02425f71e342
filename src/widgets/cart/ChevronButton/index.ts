export { ChevronButton, OPENING_MS } from './ChevronButton';
