export {
  authenticationReducer,
  setToken,
  signOut,
  TaskStatus,
} from './authentication/authenticationSlice';
export * from './authentication/selectors';
export * from './bags/bagsSlice';
export * from './changeFlight/changeFlightSlice';
export * from './checkIn/checkInSlice';
export * from './hooks';
export { NavigationIdentifier } from './navigation/navigationIdentifier';
export * from './navigation/navigator';
export type { Destination, RouteParams } from './navigation/routeParams';
export { useRouteParams } from './navigation/useRouteParams';
export * from './releaseToggles';
export { StateProvider } from './StateProvider';
export { reduxStore } from './store';
