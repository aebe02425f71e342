export { SignOutDialogs } from './SignOutDialogs';
