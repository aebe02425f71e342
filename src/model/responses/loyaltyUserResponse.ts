import { type Accepted, object, text } from './format';

export const loyaltyUserResponseSchema = object({ $id: text, userKey: text, username: text });
export interface LoyaltyUserResponse extends Accepted<typeof loyaltyUserResponseSchema> {}
