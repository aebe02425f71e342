import { postLoyaltyBonusCodeToNewUserQuery } from '@/services/airline';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { change } from '../common/requests';

/**
 * Credits a new member's welcome points. If that fails, resolves to false instead of throwing, because the sign-up succeeds without
 * the points.
 */
export async function applyBonusCodeToNewUser(customerNumber: string): Promise<boolean> {
  try {
    const credit = await change({ initiate: postLoyaltyBonusCodeToNewUserQuery }, customerNumber);
    return Boolean(credit);
  } catch (error) {
    logger.log(convertErrorToLoggerEvent('applyBonusCodeToNewUser', error));
    return false;
  }
}
