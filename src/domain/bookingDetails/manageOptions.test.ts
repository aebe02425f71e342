import { getCart } from '@/model/cart';
import { FareApplicationType, FlightStatus, ShoppingCartType } from '@/model/enumerations';
import type { AccessRules, BookingBreakdown, JourneyRules } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import {
  ChangeFlightDisabledModal,
  getManageOptions,
  ManageBookingMessage,
  type ManagedTrip,
} from './manageOptions';

beforeEach(() => jest.useFakeTimers({ now: new Date('2030-05-01') }));

interface Story extends Partial<ManagedTrip> {
  fare?: string;
  /** A flight with another airline, whose fare is unknown. */
  hasFlightBefore?: boolean;
  ssrCode?: string;
  utcDeparture?: Date;
  breakdown?: Partial<BookingBreakdown>;
  comment?: string;
  hasNewSeat?: boolean;
  rules?: Partial<AccessRules>;
  journey?: Partial<JourneyRules>;
}

/** The member with the number 123 is a passenger. */
function manage(story: Story) {
  const fare = { productClass: story.fare, fareApplicationType: FareApplicationType.Governing };
  const passengerSegment = makePassengerSegment({ ssrs: [{ ssrCode: story.ssrCode }] });
  const flight = makeSegment({ fares: [fare], passengerSegment: [passengerSegment] });
  const journey = makeJourney({
    journeyKey: 'key',
    segments: story.hasFlightBefore ? [makeSegment(), flight] : [flight],
  });
  const booking = makeBooking({
    journeys: [journey],
    passengers: [makePassenger({ customerNumber: '123' })],
    breakdown: { totalPoints: 0, journeys: {}, ...story.breakdown },
    comments: [{ text: story.comment }],
  });
  const cart = getCart({
    booking,
    snapshot: { committedSnapshot: booking },
    shoppingCartType: ShoppingCartType.BookingManagement,
  });
  const businessRules = makeBusinessRules([story.journey ?? {}]);
  const { accessRules } = businessRules.result;
  Object.assign(accessRules, story.rules);
  return getManageOptions({
    trip: makeTrip({
      journey,
      booking,
      utcDeparture: story.utcDeparture ?? new Date('2030-05-02'),
    }),
    status: FlightStatus.OnTime,
    isFlyingIn24Hours: false,
    isPastCutOff: false,
    businessRules,
    journeyRules: accessRules.journeys[0],
    isAnyCancelled: false,
    cart: { ...cart, hasShoppingCartJourneys: story.hasNewSeat ?? false },
    isNetworkConnected: true,
    ...story,
  });
}

const guest = {};
const traveller = { customerNumber: '123' };
const otherMember = { customerNumber: '456' };
const points = { breakdown: { totalPoints: 7500 } };
const rebooking = { isAnyCancelled: true };
const ticketOfPartner = { isCodeShare: true, isQBTicketed: false };

/** The airline's rules forbid changes, for the given reason. */
const refused = (reason?: keyof AccessRules) => ({
  rules: { canChangeFlight: false, canCancelFlight: false, ...(reason && { [reason]: true }) },
});
const byAgency = refused('showContactTravelAgency');

test.each<[who: string, Story, answer: string]>([
  ['a guest', guest, 'yes'],
  ['a guest who can only cancel', { rules: { canChangeFlight: false } }, 'yes'],

  ['a guest who paid with points', { ...points, ...guest }, 'LoginToCancel'],
  ['a member who paid with points for others', { ...points, ...otherMember }, 'LoginToCancel'],
  ['a passenger who paid with points', { ...points, ...traveller, ...refused() }, 'yes'],
  ['a guest with a pass', { fare: 'PL', ...guest }, 'LoginToCancel'],
  [
    'a guest with a pass for the second flight',
    { fare: 'PL', hasFlightBefore: true },
    'LoginToCancel',
  ],
  ['a passenger with a pass', { fare: 'PL', ...traveller }, 'yes'],
  ['staff who have not signed in', { fare: 'SB', ...guest }, 'LoginToCancel'],
  ['staff with a seat', { fare: 'SB', ...traveller }, 'yes'],
  ['staff on standby', { fare: 'ZN', ...traveller }, 'StaffTravelBooking'],
  ['staff in the jump seat', { fare: 'ZP', ...guest }, 'StaffTravelBooking'],

  ['an unaccompanied minor', { ssrCode: 'UMNR' }, 'RestrictedSSR'],
  ['a traveller with a Basic fare', refused('showBasicFareMessage'), 'BasicFareBooking'],
  ['a traveller in a group', refused('showContactGroups'), 'GroupBooking'],
  ['a customer of an agency', byAgency, 'TravelAgencyBooking'],
  ['a traveller past cut-off', refused('showChangeUnavailable'), 'TooCloseToDeparture'],

  ['a traveller whose other trip is cancelled', rebooking, 'RebookingFlight'],
  [
    'a passenger who paid with points and whose trip is cancelled',
    { ...rebooking, ...points, ...traveller },
    'RebookingFlight',
  ],
  [
    'a traveller whose codeshare flight is cancelled',
    { ...rebooking, journey: { isCodeShare: true } },
    'QBCodeShare',
  ],
  ['a traveller whom a partner rebooks', { ...rebooking, journey: ticketOfPartner }, 'OABooking'],
  [
    'a traveller whom a partner rebooks through an agency',
    { ...rebooking, journey: ticketOfPartner, ...byAgency },
    'TravelAgencyBooking',
  ],
])('whether %s can change a flight', (_who, story, answer) => {
  const options = manage(story);
  const reason = ChangeFlightDisabledModal[options.changeFlightDisabledModal ?? -1];
  expect(options.isChangeFlightVisible).toBe(true);
  expect(options.isChangeFlightEnabled ? 'yes' : reason).toBe(answer);
});

const offline = { isNetworkConnected: false };
const unknown = { businessRules: undefined, journeyRules: undefined };
const debt = { breakdown: { balanceDue: 20 } };
const shared = { ...refused(), journey: { isCodeShare: true } };
const pastCutOff = { isFlyingIn24Hours: true, isPastCutOff: true };
const minor = { ssrCode: 'UMNR' };

/** Options in brackets are shown, but disabled. */
test.each<[booking: string, Story, offer: string]>([
  ['without restrictions', {}, 'flights seats bags'],
  ['that is shown offline', offline, '(flights) (seats) (bags)'],
  ['whose rules could not be loaded', unknown, '(flights) (seats) (bags)'],
  ['past cut-off, with a return flight', pastCutOff, 'flights seats (bags)'],
  ['in the air, with a return flight', { utcDeparture: new Date(0) }, 'flights seats (bags)'],
  ['that has been flown', { status: FlightStatus.Completed }, ''],

  ['with a cancelled trip', rebooking, '(flights)'],
  ['with a new seat to pay', { ...debt, hasNewSeat: true }, 'flights seats bags'],
  ['with an old debt', debt, 'flights'],
  ['with an old debt, shown offline', { ...debt, ...offline }, '(flights)'],
  ['with an old debt, whose rules could not be loaded', { ...debt, ...unknown }, '(flights)'],

  ['that includes another airline', { journey: { isInterline: true } }, 'UnavailableInApp'],
  ['paid with a certificate', { comment: 'CERT' }, 'UnavailableInApp flights seats bags'],
  ['that is part of a holiday', refused('showContactBrevanJauntra'), 'BrevanJauntra'],
  ['moved to another cabin', refused('showUpgradeDowngrade'), 'UpgradeDowngrade (flights)'],
  ['that only the call centre can change', refused('showContactCallCenter'), 'AllOtherBookings'],
  ['on a codeshare flight', shared, 'AllOtherBookings'],
  ['on a codeshare flight past cut-off', { ...shared, ...pastCutOff }, 'TooCloseToDeparture'],

  [
    'with seats only at check-in',
    { rules: { showSeatWarningMessage: true } },
    'flights (seats) bags',
  ],
  ['of an unaccompanied minor', minor, '(flights) seats bags'],
  [
    'of an unaccompanied minor on a codeshare flight',
    { ...minor, ...shared },
    '(flights) seats bags',
  ],
  [
    'of an unaccompanied minor whose first flight is with a partner',
    { ...minor, journey: { isCodeShare: true, firstFlightIsQB: false } },
    '(flights) seats (bags)',
  ],
])('the options for a booking %s', (_booking, story, offer) => {
  const options = manage(story);
  const hasExtras = options.isManageBookingAvailable;
  const shown = [
    ManageBookingMessage[options.manageBookingInfoMessage ?? -1],
    options.isChangeFlightVisible && (options.isChangeFlightEnabled ? 'flights' : '(flights)'),
    hasExtras && (options.isSeatsEnabled ? 'seats' : '(seats)'),
    hasExtras && (options.isBagEnabled ? 'bags' : '(bags)'),
  ];
  expect(shown.filter(Boolean).join(' ')).toBe(offer);
});
