import type { WallClock } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';

/** `time` is the number of days until a departure that is far off. `days` and `hours` are the time until check-in opens. */
export type CheckInNotOpenTime = { time: number } | { days: number; hours: number };

/** The data of a trip's card on Home. "Estimated" times are the scheduled ones, "actual" times the current ones. */
export interface HomeCardData {
  loading: boolean;
  error: boolean;
  status?: FlightStatus;
  isCancelled: boolean;
  flightIds: string[];
  departureAirportId: string;
  departureCity: string;
  departureTimeEstimated: WallClock;
  departureTimeActual: WallClock;
  isDepartureTimeChanged: boolean;
  arrivalAirportId: string;
  arrivalCity: string;
  arrivalTimeEstimated: WallClock;
  arrivalTimeActual: WallClock;
  isArrivalTimeChanged: boolean;
  isActionRequired: boolean;
  canManageBooking: boolean;
  showCheckIn: boolean;
  canCheckIn: boolean;
  showBoardingPass: boolean;
  canViewBoardingPass: boolean;
  checkInNotOpenTime?: CheckInNotOpenTime;
  showDepartingIcon: boolean;
}
