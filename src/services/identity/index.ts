export { type ClientName, getIdentityAccessTokenQuery } from './identityApi';
