export { SignInBanner } from './SignInBanner';
