export { CardFooterActions } from './CardFooterActions';
