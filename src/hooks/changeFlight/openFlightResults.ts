import { toUtc, type WallClock } from '@/model/dates';
import { ChangeOptionEnum } from '@/model/enumerations';
import type { Booking, FlightModification } from '@/model/records';
import { NavigationIdentifier, pushScreen } from '@/state';

import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { getDaysToChoose, loadDayOfFlights } from './flightOffers';

interface FlightChange {
  /** As it is saved. */
  booking: Booking;
  /** Of every direction, with the flights that are chosen already. */
  modifications: readonly FlightModification[];
}

/** Whether a new flight is still to be chosen for this direction. */
export const isFlightWanted = ({ option, chosen }: FlightModification): boolean =>
  option === ChangeOptionEnum.Change && !chosen;

/** Lets the traveller choose the next of the new flights. The way back leads over those chosen before. */
export async function openFlightResults({ booking, modifications }: FlightChange): Promise<void> {
  const next = modifications.find(isFlightWanted);
  if (!next) throw new Error('There is no new flight to choose');
  const { direction, flight } = next;
  const businessRules = await fetchRulesIfPossible(booking.recordLocator);
  if (!businessRules) throw new Error('Nobody knows which flights may be taken instead');
  const search = { booking, businessRules, direction, flight };
  const days = await getDaysToChoose(search);
  const firstDay = await loadDayOfFlights(search, clamp(flight.departureTimeEstimated, days));
  pushScreen(NavigationIdentifier.ChangeFlightResultsScreen, {
    search,
    modifications,
    days,
    firstDay,
  });
}

function clamp(time: WallClock, { minDate, maxDate }: Record<'minDate' | 'maxDate', WallClock>) {
  if (toUtc(time) < toUtc(minDate)) return minDate;
  return toUtc(time) > toUtc(maxDate) ? maxDate : time;
}
