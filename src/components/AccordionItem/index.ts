export { AccordionItem } from './AccordionItem';
