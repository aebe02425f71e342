export { NumericInput } from './NumericInput';
