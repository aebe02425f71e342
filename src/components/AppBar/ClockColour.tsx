export { StatusBar as ClockColour } from 'react-native';
