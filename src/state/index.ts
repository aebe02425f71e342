export {
  authenticationReducer,
  setToken,
  signOut,
  TaskStatus,
} from './authentication/authenticationSlice';
export * from './authentication/selectors';
export * from './hooks';
export { StateProvider } from './StateProvider';
export { reduxStore } from './store';
