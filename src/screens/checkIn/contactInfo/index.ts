export { CheckInContactInfoScreen } from './CheckInContactInfoScreen';
export { useCheckedField } from './useCheckedField';
