import { localize } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { FareAvailability } from '@/model/enumerations';
import type { CalendarFare } from '@/model/records';

export const isFareLoading = (fare: CalendarFare | undefined): boolean =>
  fare?.loading === true && fare.fareAvailability === undefined;

/** Empty for a day that can be chosen although its price is not known. */
export function getFareText(fare: CalendarFare | undefined): string {
  switch (fare?.fareAvailability) {
    case FareAvailability.None:
      return localize('lowFareCalendar.unavailable');
    case FareAvailability.SoldOut:
      return localize('lowFareCalendar.soldOut');
    case FareAvailability.Available:
      if (fare.isFreeMove) return localize('lowFareCalendar.freeMove');
      return fare.lowestPrice === undefined ? '' : formatLowestPrice(fare.lowestPrice);
    default:
      return '';
  }
}

const formatLowestPrice = (amount: number) =>
  localize('lowFareCalendar.from', {
    amount: formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign }),
  });
