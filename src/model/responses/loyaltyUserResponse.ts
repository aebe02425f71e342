import { type Accepted, nullable, object, text } from './format';

const loyaltyUser = object({ $id: text, userKey: text, username: text });
export interface LoyaltyUserResponse extends Accepted<typeof loyaltyUser> {}

/** Null or absent if the service has no such member. In that case, it may also refuse the request. */
export const loyaltyUserResponseSchema = nullable(loyaltyUser);
