import { getCart } from '@/model/cart';
import { FlightStatus, LiftStatus, ShoppingCartType } from '@/model/enumerations';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../tests/support/bookings';
import { getBookingMessage } from './bookingMessage';

interface Story extends Partial<Parameters<typeof getBookingMessage>[0]> {
  ssrCode?: string;
  balanceDue?: number;
  hasNewSeat?: boolean;
}

/** Unless the story says otherwise, it is the day before the flight, and check-in is open. */
function getMessage({ ssrCode, balanceDue, hasNewSeat = false, ...story }: Story) {
  const passengerSegment = [makePassengerSegment({ ssrs: [{ ssrCode }] })];
  const journey = makeJourney({ segments: [makeSegment({ passengerSegment })] });
  const breakdown = { balanceDue, totalPoints: 0, journeys: {} };
  const booking = makeBooking({ journeys: [journey], breakdown });
  const cart = getCart({
    booking,
    snapshot: { committedSnapshot: booking },
    shoppingCartType: ShoppingCartType.BookingManagement,
  });
  return getBookingMessage({
    trip: makeTrip({ journey, booking }),
    departureCity: 'Toronto',
    arrivalCity: 'Montreal',
    cart: { ...cart, hasShoppingCartJourneys: hasNewSeat },
    isDeclinedPaymentLimitReached: false,
    isFlyingIn24Hours: true,
    isPastCutOff: false,
    isAvailableForCheckin: true,
    status: FlightStatus.OnTime,
    allPassengersCheckedIn: false,
    ...story,
  });
}

const daysBefore = { isFlyingIn24Hours: false, isAvailableForCheckin: false };
const closed = { isPastCutOff: true, isAvailableForCheckin: false };
const cancelled = { isAvailableForCheckin: false, status: FlightStatus.Cancelled };
const debt = { balanceDue: 20 };
const minor = { ssrCode: 'UMNR' };

test.each<[who: string, Story, reason: string | undefined]>([
  ['who can check in', {}, undefined],
  ['who cannot check in yet', daysBefore, undefined],
  ['who cannot check in with the app', { isAvailableForCheckin: false }, 'checkInUnavailable'],
  ['whose flight is cancelled', cancelled, undefined],
  ['whose flight has no known status', { ...cancelled, status: undefined }, undefined],
  ['who is too late to check in', closed, 'checkInClosed'],
  [
    'who is too late, with an unknown destination',
    { ...closed, arrivalCity: '' },
    'checkInUnavailable',
  ],
  ['with a new seat to pay', { ...debt, hasNewSeat: true }, undefined],
  ['with an old debt', { ...debt, ...daysBefore }, 'actionRequired'],
  ['whose cards were all declined', { isDeclinedPaymentLimitReached: true }, 'actionRequired'],
  ['who is an unaccompanied minor', { ...minor, ...daysBefore }, 'seeAgent'],
  ['who is an unaccompanied minor, and too late', { ...minor, ...closed }, 'seeAgent'],
  ['who is an unaccompanied minor, with a debt', { ...minor, ...debt }, 'actionRequired'],
  ['who is checked in, with a debt', { ...debt, allPassengersCheckedIn: true }, undefined],
  ['whose cart is unknown', { ...debt, ...closed, cart: undefined }, undefined],
])('the message for a traveller %s', (_who, story, reason) => {
  expect(getMessage(story)?.reason).toBe(reason);
});

test.each([
  ['no passenger is checked in', '', '', undefined],
  ['two are checked in', 'Fay Leo', 'Fay Leo', 'Gus'],
  ['one is checked in, and another only for the first flight', 'Fay Leo', 'Fay', 'Leo, Gus'],
])('the passengers named in the message when %s', (_case, first, second, title) => {
  const names = ['Fay', 'Leo', 'Gus'];
  const passengers = names.map(name =>
    makePassenger({ passengerKey: name, name: { first: name } }),
  );
  const segments = [first, second].map(checkedIn =>
    makeSegment({
      passengerSegment: names.map(passengerKey =>
        makePassengerSegment({
          passengerKey,
          liftStatus: checkedIn.includes(passengerKey) ? LiftStatus.CheckedIn : LiftStatus.Default,
        }),
      ),
    }),
  );
  const journey = makeJourney({ segments });
  const trip = makeTrip({ journey, booking: makeBooking({ passengers, journeys: [journey] }) });
  expect(getMessage({ trip, isAvailableForCheckin: false })?.title).toBe(title);
});
