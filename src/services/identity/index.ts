export { getIdentityAccessTokenQuery } from './identityApi';
