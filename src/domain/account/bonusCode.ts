import { postLoyaltyBonusCodeToNewUserQuery } from '@/services/airline';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { change } from '../common/requests';

/** Credits a new member's welcome points. Resolves to false instead of throwing, because a sign-up must not fail for them. */
export async function applyBonusCodeToNewUser(customerNumber: string): Promise<boolean> {
  try {
    const credit = await change({ initiate: postLoyaltyBonusCodeToNewUserQuery }, customerNumber);
    return Boolean(credit);
  } catch (error) {
    logger.log(convertErrorToLoggerEvent('applyBonusCodeToNewUser', error));
    return false;
  }
}
