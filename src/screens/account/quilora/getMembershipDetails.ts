/*
 * Turns a session user into the values that the Quilora page shows. Amounts are formatted here,
 * whereas messages are returned as localization keys for the views to translate. The spend part
 * needs program data, and its wording follows from the member's tier and this year's qualifying
 * points.
 */
import type { SessionUser } from '@/domain/account';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { BrevanProgramLevel } from '@/model/enumerations';

import { getTierProgress } from './tierProgress';

const formatDollars = (amount: number) =>
  formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });

/** Everything that the page shows about a member. Without a profile, it shows the lowest tier and 0 points. */
export function getMembershipDetails(user: SessionUser | undefined) {
  // The last name is cut to its initial, so "Ann" and "Lee" become "Ann L."; without a first name
  // there is no full name, even if the last name is known.
  const { firstName, lastName = '', program } = user ?? {};
  const programLevel = user?.programLevel ?? BrevanProgramLevel.Basic;
  return {
    fullName: firstName && `${firstName} ${lastName && `${lastName[0]}.`}`,
    quiloraNumber: user?.customerNumber,
    programLevel,
    quiloraPoints: formatAmount({ amount: program?.pointBalance ?? 0 }),
    spend: program && getSpendDetails(programLevel, program.currentYearQualifyingPoints),
    memberSince:
      program?.createdDate &&
      getFormattedDate(convertLocalToUtc(program.createdDate), DateFormatVariant.Year),
  };
}

function getSpendDetails(programLevel: BrevanProgramLevel, spend: number) {
  // For a target T, the message key is `quilora.requalifyMessage.T` when requalifying and
  // `quilora.earnMessage.T` otherwise. A missing target or the Basic tier gives no goal.
  const { isRequalifying, target, missingSpend } = getTierProgress(programLevel, spend);
  return {
    qualifyingSpend: formatDollars(spend),
    /** How much is missing, and for which tier. Undefined if this year's spend is enough for the highest tier. */
    tierGoal: target &&
      target !== BrevanProgramLevel.Basic && {
        qualifyingSpendToNextTier: formatDollars(missingSpend),
        message:
          `quilora.${isRequalifying ? 'requalifyMessage' : 'earnMessage'}.${target}` as const,
      },
    validity: isRequalifying
      ? ('quilora.qualifyingSpend.modal.requalify.second.message' as const)
      : target
        ? ('quilora.qualifyingSpend.modal.earn.second.message' as const)
        : ('quilora.qualifyingSpend.modal.earn.zln.second.message' as const),
  };
}
