import { checked, type LoyaltyUserResponse, loyaltyUserResponseSchema } from '@/model/responses';

import { path } from '../request/path';
import { loyaltyApi } from './definitions';

const { endpoints } = loyaltyApi.injectEndpoints({
  endpoints: build => ({
    /**
     * Finds a member's user name and key in the reservation system. If there is no such member, this resolves to undefined or
     * fails.
     */
    getLoyaltyUserByNumberOrEmail: build.query<LoyaltyUserResponse | undefined, string>({
      query: numberOrEmail => ({ url: path`v1/users/${numberOrEmail}` }),
      transformResponse: checked(loyaltyUserResponseSchema, user => user ?? undefined),
      keepUnusedDataFor: Infinity,
    }),

    /** Credits the welcome points of a new member. */
    postLoyaltyBonusCodeToNewUser: build.mutation<unknown, string>({
      query: customerNumber => ({ url: path`v1/bonuscode/${customerNumber}`, method: 'POST' }),
    }),
  }),
});

/** A member who was found before is taken from the store, unless `forceRefetch` is true. */
export const getLoyaltyUserByNumberOrEmailQuery = (numberOrEmail: string, forceRefetch = false) =>
  endpoints.getLoyaltyUserByNumberOrEmail.initiate(numberOrEmail, {
    // RTK Query keeps subscriptions after a sign-out, and they contain the member's number or address.
    subscribe: false,
    forceRefetch,
  });

export const postLoyaltyBonusCodeToNewUserQuery = endpoints.postLoyaltyBonusCodeToNewUser.initiate;
