import { convertLocalToUtc } from '../../src/model/dates';
import { FareType } from '../../src/model/enumerations';
import type { ChangeFlightCardModel } from '../../src/model/records';
import type { HomeCardData } from '../../src/widgets/trips';

const NOON = convertLocalToUtc('2030-05-02T12:00');

/** A flight that can be changed and cancelled, unless the test says otherwise. */
export function makeChangeFlightCard(
  parts: Partial<ChangeFlightCardModel> = {},
): ChangeFlightCardModel {
  return {
    journeyKey: 'out',
    flightIds: ['QB124'],
    departureAirportId: 'YTZ',
    departureCity: 'Toronto',
    departureTimeEstimated: NOON,
    departureTimeActual: NOON,
    arrivalAirportId: 'YHZ',
    arrivalCity: 'Halifax',
    arrivalTimeEstimated: NOON,
    arrivalTimeActual: NOON,
    stopsCount: 0,
    duration: { days: 0, hours: 2, minutes: 10 },
    fareType: FareType.Standard,
    fareTypeTabs: [],
    isAgencyBooking: false,
    isLegacyBooking: false,
    canChangeFlight: true,
    canCancelFlight: true,
    isTooClose: false,
    isBasicFare: false,
    isIrop: false,
    isComplimentaryChange: false,
    isStaffTravel: false,
    isBrevanPass: false,
    isQuiloraRedemption: false,
    ...parts,
  };
}

/** A trip for which only booking details can be opened, because there is no check-in or boarding pass. */
export const makeHomeCard = (parts: Partial<HomeCardData> = {}): HomeCardData => ({
  loading: false,
  error: false,
  isCancelled: false,
  flightIds: ['QB123'],
  departureAirportId: 'YYZ',
  departureCity: 'Toronto',
  departureTimeEstimated: NOON,
  departureTimeActual: NOON,
  isDepartureTimeChanged: false,
  arrivalAirportId: 'YUL',
  arrivalCity: 'Montreal',
  arrivalTimeEstimated: NOON,
  arrivalTimeActual: NOON,
  isArrivalTimeChanged: false,
  isActionRequired: false,
  canManageBooking: true,
  showCheckIn: false,
  canCheckIn: false,
  showBoardingPass: false,
  canViewBoardingPass: false,
  showDepartingIcon: false,
  ...parts,
});
