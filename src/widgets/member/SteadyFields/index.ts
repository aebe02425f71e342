export { SteadyPicker, SteadyTextInput } from './SteadyFields';
