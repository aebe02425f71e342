import { type Accepted, nullable, object, text } from './format';

const loyaltyUser = object({ $id: text, userKey: text, username: text });
export interface LoyaltyUserResponse extends Accepted<typeof loyaltyUser> {}

/** Nobody, when the service does not know the member. It may also refuse then. */
export const loyaltyUserResponseSchema = nullable(loyaltyUser);
