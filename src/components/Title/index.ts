export { Title, type TitleParts, type TitleProps } from './Title';
