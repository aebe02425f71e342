import { localize } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { FareAvailability } from '@/model/enumerations';
import type { CalendarFare } from '@/model/records';

export const isFareLoading = (fare: CalendarFare | undefined): boolean =>
  fare?.loading === true && fare.fareAvailability === undefined;

/** Empty if the price is unknown. The day can still be chosen. */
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
