export { generateAztecCode } from './aztecCode';
