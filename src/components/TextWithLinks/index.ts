export { TextWithLinks, type TextWithLinksItem } from './TextWithLinks';
