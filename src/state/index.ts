export {
  authenticationReducer,
  setToken,
  signOut,
  TaskStatus,
} from './authentication/authenticationSlice';
export * from './authentication/selectors';
export * from './hooks';
export { NavigationIdentifier } from './navigation/navigationIdentifier';
export { StateProvider } from './StateProvider';
export { reduxStore } from './store';
