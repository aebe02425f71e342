export { BagChoiceFrame } from './BagChoiceFrame';
export { useBagChoice } from './useBagChoice';
