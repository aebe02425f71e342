export { TextWithLinks } from './TextWithLinks';
