/*
 * Tells the app what a traveller may do with a booking, and whether the app itself is too old. For
 * a booking, buildBusinessRules gathers the flights and terms of each own journey once, then
 * derives three things from them: the flights still ahead, the rules of each journey and the flags
 * of the booking as a whole. Nothing here changes the world; the answers depend on its state and
 * on its clock at the time of the request.
 */
import { getBalance } from '../airline/amounts';
import type { Booking, Journey } from '../airline/booking';
import { checkInWindow, isPassWithheld, restrictedSsrCodes } from '../airline/checkIn';
import { getDirection, getJourneyFlights, getOwnJourneys } from '../airline/journeys';
import { departureStatus, type Flight, getFlight } from '../airline/schedule';
import { getSellKey } from '../airline/sellKeys';
import { getJourneyTerms, isAgencyBooking, type JourneyTerms } from '../airline/terms';
import type { World } from '../airline/world';
import { PRODUCTS } from '../data/prices';
import { type Endpoint, endpoint, getQueryParameter, json } from '../http/call';
import { withClient } from './access';

/** Travellers with an older version must update the app. */
const OLDEST_APP_VERSION = '2.0.0';

/**
 * The two lists are wrapped separately because each accepts the token of a different client.
 */
export const businessRules: Endpoint[] = [
  ...withClient('businessRulesByRecordLocatorIdentity', [
    endpoint('GET', 'BusinessRules', ({ world, query }) => {
      const booking = world.bookings.get(query.get('recordLocator') ?? '');
      return json(
        booking
          ? { success: true, error: null, result: buildBusinessRules(world, booking) }
          : { success: false, error: 'There is no such booking.', result: null },
      );
    }),
  ]),

  ...withClient('identity', [
    endpoint('GET', 'businessrules/v1/ForceUpdateVersion', call => {
      getQueryParameter(call, 'appName');
      getQueryParameter(call, 'appType');
      const version = call.query.get('currentVersion') ?? OLDEST_APP_VERSION;
      // The numeric option compares each part as a number. As plain text "10.0.0" would sort
      // before "2.0.0" and count as too old. A missing version falls back to the oldest accepted
      // one, compares as equal and forces no update.
      const isTooOld = version.localeCompare(OLDEST_APP_VERSION, 'en', { numeric: true }) < 0;
      return json([{ forceUpdate: isTooOld }]);
    }),
  ]),
];

interface JourneyContext {
  world: World;
  booking: Booking;
  journey: Journey;
  flights: Flight[];
  terms: JourneyTerms;
}

function buildBusinessRules(world: World, booking: Booking) {
  const now = world.clock.now();
  // There are no rules for flights that were booked with a partner.
  const subjects = getOwnJourneys(booking).map((journey): JourneyContext => {
    const flights = getJourneyFlights(world.schedule, journey);
    return { world, booking, journey, flights, terms: getJourneyTerms(world, booking, journey) };
  });
  const terms = subjects.map(subject => subject.terms);
  // One journey that allows a change is enough to set these flags for the booking;
  // buildJourneyRules gives the answer for each journey. Without own journeys, both are false.
  const canChangeFlight = terms.some(({ canChange }) => canChange);
  const canChangeExtras = terms.some(({ isPastCutOff }) => !isPastCutOff);
  const isByAgency = isAgencyBooking(booking);
  return {
    upComingFlights: subjects
      .filter(({ flights }) => flights.some(it => departureStatus(it, now) !== 'Departed'))
      .map(buildUpcomingFlight),
    accessRules: {
      journeys: subjects.map(buildJourneyRules),
      bookingDetails: {
        isAgencyBooking: isByAgency,
        isStaffTravelStandby: false,
        isStaffTravelConfirmed: terms.some(it => PRODUCTS[it.productClass]?.soldOnlyTo === 'staff'),
        isStaffTravelBoardMemberOrExecutive: false,
        isStaffTravelJumpSeat: false,
        isStaffTravelStandbyZC: false,
      },
      canChangeFlight,
      canCancelFlight: canChangeFlight,
      canChangeSeat: canChangeExtras,
      showSeatWarningMessage: false,
      canChangeBag: canChangeExtras,
      showContactCallCenter: false,
      showContactBrevanJauntra: false,
      showContactTravelAgency: isByAgency,
      showContactGroups: false,
      showMustSignIn: getBalance(booking).totalPoints > 0,
      showBasicFareMessage: terms.some(({ isBasic, canChange }) => isBasic && !canChange),
      showStaffTravel: false,
      showChangeUnavailable: !canChangeExtras,
      showUpgradeDowngrade: booking.journeys.some(wasMovedToAnotherCabin),
      isEligibleForCreditCardRefund: terms.every(({ isRefundable }) => isRefundable),
    },
  };
}

function buildUpcomingFlight({ world, booking, journey, flights, terms }: JourneyContext) {
  const { flight, isPastCutOff } = terms;
  const now = world.clock.now();
  // The window is that of the flight in the terms, but a single cancelled flight anywhere in the
  // journey blocks check-in for all of it.
  const checkIn = checkInWindow(flight, now);
  const canCheckIn = checkIn === 'open' && !flights.some(({ isCancelled }) => isCancelled);
  // Takes the first segment that records a replaced flight. If none does, both original fields
  // below are null.
  const [replacedKey] = journey.segments.flatMap(it => it.replacedFlightKey ?? []);
  const replaced = replacedKey ? getFlight(world.schedule, replacedKey) : null;
  return {
    departureStationCode: flight.origin,
    flyingIn24Hours: checkIn !== 'not yet open' && flight.departsAt > now,
    isPastCutOff,
    canCheckIn,
    checkinCriteria: booking.passengers.map(({ passengerKey }, passengerNumber) => {
      // A passenger counts as checked in as soon as one segment of the journey has a lift status
      // other than "Default". Any restricted service then still blocks check-in for that passenger
      // alone, not for the others.
      const services = restrictedSsrCodes(booking, journey.journeyKey, passengerKey);
      const isCheckedIn = journey.segments
        .flatMap(({ passengers }) => passengers)
        .some(it => it.passengerKey === passengerKey && it.liftStatus !== 'Default');
      return {
        passenger: { passengerNumber },
        passengerJourneys: [
          {
            hasBlockBoardingPassSSRs: isPassWithheld(booking, journey.journeyKey, passengerKey),
            isCheckedIn,
            canCheckIn: canCheckIn && !isCheckedIn && services.length === 0,
          },
        ],
      };
    }),
    originalFlightDesignator: replaced && {
      carrierCode: replaced.carrierCode,
      flightNumber: replaced.number,
    },
    originalSTD: replaced?.departure ?? null,
    sellKey: getSellKey(flights),
  };
}

function buildJourneyRules({ booking, journey, terms }: JourneyContext) {
  const { advisory, freeMoveDays } = terms;
  // The inner name hides the parameter: these are the segments of the whole booking, partner
  // journeys included. One passive segment therefore marks every journey as interline.
  const segments = booking.journeys.flatMap(journey => journey.segments);
  // A change counts as voluntary only if the fare is not basic and the journey is not disrupted. A
  // disrupted journey with canChange set thus has canChangeFlight true and canDoVoluntaryChange
  // false. The free move days are plain dates, so midnight is appended to them.
  return {
    inboundOutbound: getDirection(booking, journey),
    isCodeShare: false,
    isInterline: segments.some(({ type }) => type === 'Passive'),
    isInterlineUnilateral: false,
    isQBTicketed: true,
    firstFlightIsQB: terms.flight.carrierCode === 'QB',
    isIROP: terms.isDisrupted,
    isPotentialIROP: terms.isLongDelayed,
    isSameDay: terms.isSameDay,
    isMultiDayComp: advisory !== null,
    isSameDayComp: advisory !== null,
    isBasicFare: terms.isBasic,
    multiDayCompEventReasonEN: advisory?.en ?? null,
    multiDayCompEventReasonFR: advisory?.fr ?? null,
    sameDayCompEventReasonEN: advisory?.en ?? null,
    sameDayCompEventReasonFR: advisory?.fr ?? null,
    canChangeFlight: terms.canChange,
    canDoVoluntaryChange: terms.canChange && !terms.isBasic && !terms.isDisrupted,
    canCancelFlight: terms.canChange,
    showBoardingPassCheckIn: true,
    iropMinDate: `${freeMoveDays.first}T00:00:00`,
    iropMaxDate: `${freeMoveDays.last}T00:00:00`,
  };
}

/**
 * Looks at the first fare of each segment. "YD" is also the class that the flight search gives to
 * a downgraded fare, so both places must use the same code. Segments changed for the reason "Irop"
 * do not count.
 */
function wasMovedToAnotherCabin({ segments }: Journey): boolean {
  return segments.some(
    ({ fares, changeReason }) =>
      changeReason !== 'Irop' && ['YA', 'YD'].includes(fares[0]?.classOfService ?? ''),
  );
}
