import { checked, type LoyaltyUserResponse, loyaltyUserResponseSchema } from '@/model/responses';

import { path } from '../request/path';
import { loyaltyApi } from './definitions';

const { endpoints } = loyaltyApi.injectEndpoints({
  endpoints: build => ({
    /** Tells the name by which the reservation system knows a member. */
    getLoyaltyUserByNumberOrEmail: build.query<LoyaltyUserResponse | undefined, string>({
      query: numberOrEmail => ({ url: path`v1/users/${numberOrEmail}` }),
      transformResponse: checked(loyaltyUserResponseSchema, user => user ?? undefined),
      keepUnusedDataFor: Infinity,
    }),

    /** Credits the points that a new member is welcomed with. */
    postLoyaltyBonusCodeToNewUser: build.mutation<unknown, string>({
      query: customerNumber => ({ url: path`v1/bonuscode/${customerNumber}`, method: 'POST' }),
    }),
  }),
});

/** A member who was found once is not asked for again, unless that is forced. */
export const getLoyaltyUserByNumberOrEmailQuery = (numberOrEmail: string, forceRefetch = false) =>
  endpoints.getLoyaltyUserByNumberOrEmail.initiate(numberOrEmail, {
    // Subscriptions outlast the session, and name the member.
    subscribe: false,
    forceRefetch,
  });

export const postLoyaltyBonusCodeToNewUserQuery = endpoints.postLoyaltyBonusCodeToNewUser.initiate;
