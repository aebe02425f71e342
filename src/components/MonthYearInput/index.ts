export { MonthYearInput } from './MonthYearInput';
