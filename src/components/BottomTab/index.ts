export { BottomTabIcon, BottomTabText } from './BottomTab';
