import type { WallClock } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';

/** The days until departure while it is far off, then the time until check-in opens. */
export type CheckInNotOpenTime = { time: number } | { days: number; hours: number };

/** What the card of a trip shows. "Estimated" times are the scheduled ones, "actual" times the current ones. */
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
