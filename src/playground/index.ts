export { CheckInScreen } from './CheckInScreen';
export { PlaygroundScreen } from './PlaygroundScreen';
