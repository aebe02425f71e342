export { HomeSideNavigationScreen } from './HomeSideNavigationScreen';
