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

interface Story extends Partial<ManagedTrip> {
  fare?: string;
  /** On another airline, which does not tell of its fare. */
  hasFlightBefore?: boolean;
  ssrCode?: string;
  utcDeparture?: Date;
  breakdown?: Partial<BookingBreakdown>;
  comment?: string;
  hasNewSeat?: boolean;
  rules?: Partial<AccessRules>;
  journey?: Partial<JourneyRules>;
}

/** The member with the number 123 travels on the booking. */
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

/** By the airline's rules nothing can be changed, and for this reason. */
const refused = (reason?: keyof AccessRules) => ({
  rules: { canChangeFlight: false, canCancelFlight: false, ...(reason && { [reason]: true }) },
});
const byAgency = refused('showContactTravelAgency');

test.each<[who: string, Story, answer: string]>([
  ['anybody', guest, 'yes'],
  ['anybody who may at least cancel', { rules: { canChangeFlight: false } }, 'yes'],

  ['a guest who paid with points', { ...points, ...guest }, 'LoginToCancel'],
  ['a member who paid for others with points', { ...points, ...otherMember }, 'LoginToCancel'],
  ['a traveller who paid with points', { ...points, ...traveller, ...refused() }, 'yes'],
  ['a guest with a pass', { fare: 'PL', ...guest }, 'LoginToCancel'],
  [
    'a guest with a pass for the second flight',
    { fare: 'PL', hasFlightBefore: true },
    'LoginToCancel',
  ],
  ['a traveller with a pass', { fare: 'PL', ...traveller }, 'yes'],
  ['staff who have not signed in', { fare: 'SB', ...guest }, 'LoginToCancel'],
  ['staff with a seat', { fare: 'SB', ...traveller }, 'yes'],
  ['staff on standby', { fare: 'ZN', ...traveller }, 'StaffTravelBooking'],
  ['staff in the jump seat', { fare: 'ZP', ...guest }, 'StaffTravelBooking'],

  ['an unaccompanied minor', { ssrCode: 'UMNR' }, 'RestrictedSSR'],
  ['somebody with a Basic fare', refused('showBasicFareMessage'), 'BasicFareBooking'],
  ['somebody in a group', refused('showContactGroups'), 'GroupBooking'],
  ['a customer of an agency', byAgency, 'TravelAgencyBooking'],
  ['somebody past cut-off', refused('showChangeUnavailable'), 'TooCloseToDeparture'],

  ['somebody whose other trip is cancelled', rebooking, 'RebookingFlight'],
  [
    'a traveller with points whose trip is cancelled',
    { ...rebooking, ...points, ...traveller },
    'RebookingFlight',
  ],
  [
    'somebody whose shared flight is cancelled',
    { ...rebooking, journey: { isCodeShare: true } },
    'QBCodeShare',
  ],
  ['somebody whom a partner rebooks', { ...rebooking, journey: ticketOfPartner }, 'OABooking'],
  [
    'somebody whom a partner rebooks through an agency',
    { ...rebooking, journey: ticketOfPartner, ...byAgency },
    'TravelAgencyBooking',
  ],
])('%s wants to change a flight', (_who, story, answer) => {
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

/** Brackets stand for a refusal. */
test.each<[booking: string, Story, offer: string]>([
  ['as usual', {}, 'flights seats bags'],
  ['without a network', offline, '(flights) (seats) (bags)'],
  ['of which the rules never came', unknown, '(flights) (seats) (bags)'],
  ['past cut-off, with a way back', pastCutOff, 'flights seats (bags)'],
  ['in the air, with a way back', { utcDeparture: new Date(0) }, 'flights seats (bags)'],
  ['that has been flown', { status: FlightStatus.Completed }, ''],

  ['with a cancelled trip', rebooking, '(flights)'],
  ['with a new seat to pay', { ...debt, hasNewSeat: true }, 'flights seats bags'],
  ['with an old debt', debt, 'flights'],
  ['with an old debt, without a network', { ...debt, ...offline }, '(flights)'],
  ['with an old debt, of which the rules never came', { ...debt, ...unknown }, '(flights)'],

  ['that another airline flies too', { journey: { isInterline: true } }, 'UnavailableInApp'],
  ['paid with a certificate', { comment: 'CERT' }, 'UnavailableInApp flights seats bags'],
  ['of a holiday', refused('showContactBrevanJauntra'), 'BrevanJauntra'],
  ['in a new cabin', refused('showUpgradeDowngrade'), 'UpgradeDowngrade (flights)'],
  ['for the call centre', refused('showContactCallCenter'), 'AllOtherBookings'],
  ['on a shared flight', shared, 'AllOtherBookings'],
  ['on a shared flight past cut-off', { ...shared, ...pastCutOff }, 'TooCloseToDeparture'],

  [
    'with seats at check-in alone',
    { rules: { showSeatWarningMessage: true } },
    'flights (seats) bags',
  ],
  ['of a minor', minor, '(flights) seats bags'],
  ['of a minor on a shared flight', { ...minor, ...shared }, '(flights) seats bags'],
  [
    'of a minor whom a partner flies first',
    { ...minor, journey: { isCodeShare: true, firstFlightIsQB: false } },
    '(flights) seats (bags)',
  ],
])('what is offered for a booking %s', (_booking, story, offer) => {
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
