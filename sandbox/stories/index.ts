/*
 * Holds a table of sample bookings, in which each entry gives a locator, a first name and a
 * `setUp` function that fills in the booking it receives. `setUp` changes that booking in place,
 * mostly by adding journeys with flights made by the helpers in its second argument, such as
 * `inDays`, `soon` and `connecting`. Seats, extras and check-in come after the journeys, because
 * the functions at the bottom walk through the segments that the booking has at that moment.
 * Disruptions are set on flights and not on bookings, which is why several stories keep a flight
 * in a variable and use it twice.
 */
import { getBalance } from '../airline/amounts';
import type { Booking, Payment } from '../airline/booking';
import { checkIn } from '../airline/checkIn';
import { addFee } from '../airline/fees';
import { addJourney } from '../airline/journeys';
import { createKey } from '../airline/keys';
import { addPayment } from '../airline/payments';
import type { Flight } from '../airline/schedule';
import { assignSeat, getCabinSeats } from '../airline/seats';
import { markAsSaved } from '../airline/session';
import { addBundle, addSsr } from '../airline/ssrs';
import type { Story } from './createBooking';
import { adult, child, lapInfant } from './people';

/** The text in parentheses is the category of the reason. */
const SNOW = {
  en: 'Snow storm (Outside our control)',
  fr: 'Tempête de neige (Indépendant de notre volonté)',
};

/** A disruption affects all bookings on a flight, so no story uses a flight that another story disrupts. */
export const STORIES: readonly Story[] = [
  {
    recordLocator: 'ONEWAY',
    firstName: 'Ada',
    story: 'One way in three weeks',
    // The first argument of `inDays` counts the days from now: 21 gives the three weeks of this
    // story, and negative numbers in other stories give flights in the past.
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(21, 'YYZ', 'YUL')], 'FI');
    },
  },
  {
    recordLocator: 'RETURN',
    firstName: 'Tom',
    isMember: true,
    story: 'Out and back, with a bag and seats',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(14, 'YYZ', 'YVR')], 'FL');
      addJourney(booking, [inDays(21, 'YVR', 'YYZ')], 'FL');
      // This loop has to follow both `addJourney` calls. It covers the segments that exist when it
      // starts, so a journey added later would get neither seat nor bag.
      for (const segment of getSegments(booking)) {
        // The key is written out here and must match the `passengerKey` of a passenger in the
        // booking. Companions come after the first passenger, so FAMILY uses `P-2` for the child
        // and `P-3` for the other adult.
        assignSeat(booking, segment, 'P-1', '7C');
        addSsr(booking, segment, 'P-1', '1BAG');
      }
    },
  },
  {
    recordLocator: 'GOHOME',
    firstName: 'Ben',
    story: 'Flown out yesterday, only the way back is left',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(-1, 'YYZ', 'YOW')], 'FI');
      addJourney(booking, [inDays(8, 'YOW', 'YYZ')], 'FI');
      // The index follows the order of the `addJourney` calls, so 0 is the flight of yesterday.
      // With the two calls swapped, the way back would count as flown.
      markFlown(booking, 0);
    },
  },
  {
    recordLocator: 'MIDWAY',
    firstName: 'Sue',
    story: 'Flown out five days ago, the way back is on another fare',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(-5, 'YYZ', 'YVR')], 'FI');
      addJourney(booking, [inDays(4, 'YVR', 'YYZ')], 'FL');
      // Only journey 0, on fare `FI`, is marked. The way back in four days stays open and keeps
      // its own fare, `FL`.
      markFlown(booking, 0);
    },
  },
  {
    recordLocator: 'DETOUR',
    firstName: 'Cora',
    story: 'Open jaw: out to Vancouver, back from Calgary',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(12, 'YYZ', 'YVR')], 'FL');
      // This journey starts at YYC although the one before ended at YVR. Each journey is added by
      // itself, so the stations of two journeys need not meet.
      addJourney(booking, [inDays(19, 'YYC', 'YYZ')], 'FL');
    },
  },
  {
    recordLocator: 'CIRCLE',
    firstName: 'Roy',
    story: 'Three flights in a circle: to Montreal, on to Halifax, and home',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(12, 'YYZ', 'YUL')], 'FL');
      addJourney(booking, [inDays(15, 'YUL', 'YHZ')], 'FL');
      addJourney(booking, [inDays(19, 'YHZ', 'YYZ')], 'FL');
    },
  },
  {
    recordLocator: 'LONDON',
    firstName: 'Dan',
    story: 'Connection to a flight of a partner, who has a locator of its own',
    setUp(booking, { inDays, connecting }) {
      // The flight is kept because `connecting` needs it to find the next one.
      const first = inDays(10, 'YOW', 'YYZ');
      addJourney(booking, [first], 'FL');
      // The two flights are added as two journeys of one segment each, so that the options with
      // `segmentType` are passed for the second flight alone.
      addJourney(booking, [connecting(first, 'LHR')], 'FL', { segmentType: 'Passive' });
      booking.partnerLocators.push({ recordCode: 'BA7KQ2', owningSystemCode: 'BA' });
    },
  },
  {
    recordLocator: 'ONTIME',
    firstName: 'Eve',
    story: 'Check-in is open, no seat yet',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YUL')], 'FI');
    },
  },
  {
    recordLocator: 'FAMILY',
    firstName: 'Fay',
    story: 'To Florida with a child, a lap infant and a companion who must see an agent',
    // Companions are a function of the current time because `child` needs it. The spread copies
    // what `child` returns and then sets the gender on the copy.
    companions: now => [{ ...child('Leo', now), gender: 'Male' }, adult('Gus', { gender: 'Male' })],
    setUp(booking, { now, soon }) {
      const [parent] = booking.passengers;
      // The infant hangs on the parent and is not an entry in `passengers`. It therefore takes no
      // passenger key and no seat, and the companions remain `P-2` and `P-3`.
      if (parent) parent.infant = lapInfant('Ivy', now);
      addJourney(booking, [soon('YYZ', 'MCO')], 'FI');
      for (const segment of getSegments(booking)) {
        assignSeat(booking, segment, 'P-1', '20A');
        assignSeat(booking, segment, 'P-2', '20B');
        addSsr(booking, segment, 'P-1', 'INF');
        addSsr(booking, segment, 'P-3', 'MEDA');
        // The infant has no passenger key to add a fee by, so the fee goes straight to the infant
        // object. It is added once per segment and carries the key of that flight: 20 here, but 40
        // in two fees if the journey had a connection.
        if (parent?.infant) {
          addFee(parent.infant, {
            code: 'INFT',
            type: 'TravelFee',
            detail: 'Infant on lap',
            amount: 20,
            flightKey: segment.flightKey,
          });
        }
      }
    },
  },
  {
    recordLocator: 'SEARCH',
    firstName: 'Sol',
    story: 'Selected for a search once checked in',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YOW')], 'FI');
      // The loop reaches whoever is in the booking, here the one passenger. SUNSET selects a
      // single companion instead, by passing `screening` to `adult`.
      for (const passenger of booking.passengers) passenger.screening = 'Selectee';
      for (const segment of getSegments(booking)) assignSeat(booking, segment, 'P-1', '18D');
    },
  },
  {
    recordLocator: 'SUNSET',
    firstName: 'Lou',
    story:
      'Three to Florida with a change in Toronto, without passports, one selected for a search',
    companions: () => [adult('Abe', { gender: 'Male', screening: 'Selectee' }), adult('Mae')],
    setUp(booking, { soonWithChange }) {
      // `soonWithChange` already gives the list of flights for one journey, so it is passed
      // without the brackets that a single flight needs.
      addJourney(booking, soonWithChange('YOW', 'MCO'), 'FI');
      // Each passenger gets a new empty list, which drops the documents that the passengers came
      // with, those of the companions included.
      for (const passenger of booking.passengers) passenger.documents = [];
      // Seats go by position: 17A to the first passenger, 17B to the second and 17C to the third,
      // and the same again on the second flight.
      assignSeats(booking, ['17A', '17B', '17C']);
    },
  },
  {
    recordLocator: 'ATDESK',
    firstName: 'Uma',
    story: 'Security refuses her check-in online',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YTZ', 'YUL')], 'FI');
      // The status goes on the passenger, and `checkIn` is not called here. The story stops before
      // check-in, with a seat already assigned.
      for (const passenger of booking.passengers) passenger.screening = 'Inhibited';
      for (const segment of getSegments(booking)) assignSeat(booking, segment, 'P-1', '9A');
    },
  },
  {
    recordLocator: 'PASSES',
    firstName: 'Zoe',
    isMember: true,
    story: 'Two checked in, with boarding passes',
    companions: () => [adult('Zac', { gender: 'Male' })],
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YTZ', 'YUL')], 'FL');
      // This call assigns the seats as well, 8A to the first passenger and 8B to the companion, so
      // no separate seat loop is needed.
      checkInAllPassengers(booking, ['8A', '8B']);
    },
  },
  {
    recordLocator: 'ONWARD',
    firstName: 'Meg',
    story: 'Checked in for two flights, with a change in Toronto',
    setUp(booking, { soonWithChange }) {
      addJourney(booking, soonWithChange('YOW', 'YYC'), 'FL');
      checkInAllPassengers(booking, ['15C']);
      // `checkInAllPassengers` gives the same seat on every flight, here 15C on both. A different
      // seat on the second flight takes a call of its own, and the gap in the pattern skips the
      // first segment.
      const [, onward] = getSegments(booking);
      if (onward) assignSeat(booking, onward, 'P-1', '18D');
    },
  },
  {
    recordLocator: 'BORDER',
    firstName: 'Ray',
    story: 'Checked in from the United States to Canada, with a known traveller number',
    setUp(booking, { soon }) {
      // The document is pushed to the list that the passenger already has, so the others stay.
      // This happens before the check-in below, so `checkIn` finds it in place. Its name is taken
      // from the passenger and therefore matches.
      for (const { name, documents } of booking.passengers) {
        const documentKey = createKey('DOC');
        documents.push({ documentKey, documentTypeCode: 'K', number: 'TT1234567', name });
      }
      addJourney(booking, [soon('BOS', 'YTZ')], 'FI');
      checkInAllPassengers(booking, ['12A']);
    },
  },
  {
    recordLocator: 'DELAYS',
    firstName: 'Hal',
    story: 'Delayed past midnight',
    setUp(booking, { soon, disrupt }) {
      // Kept in a variable so that the delay and the booking refer to the same flight.
      const flight = soon('YOW', 'YHZ');
      disrupt(flight, {
        delayMinutes: 165,
        reason: {
          en: 'Late arrival of the aircraft (Within our control)',
          fr: "Arrivée tardive de l'avion (Relevant de notre contrôle)",
        },
      });
      addJourney(booking, [flight], 'FI');
    },
  },
  {
    recordLocator: 'CANCEL',
    firstName: 'Ida',
    story: 'The airline cancelled the flight',
    setUp(booking, { soon, disrupt }) {
      const flight = soon('YYZ', 'YEG');
      disrupt(flight, { isCancelled: true, reason: SNOW });
      addJourney(booking, [flight], 'FI');
    },
  },
  {
    recordLocator: 'REBOOK',
    firstName: 'Jon',
    story: 'Moved to another flight after a cancellation, in a lower cabin',
    setUp(booking, { inDays, disrupt }) {
      // The cancelled flight is never added to the booking. Only its key ends up there, through
      // `markRebooked`, while the journey itself uses the flight one day later.
      const cancelled = inDays(1, 'YYZ', 'YWG');
      disrupt(cancelled, { isCancelled: true, reason: SNOW });
      addJourney(booking, [inDays(2, 'YYZ', 'YWG')], 'NV', { classOfService: 'YD' });
      // Has to come after `addJourney`, since it marks the segments that are in the booking and
      // would find none before.
      markRebooked(booking, cancelled);
    },
  },
  {
    recordLocator: 'STORMY',
    firstName: 'Wes',
    story: 'A storm is coming, so changes are free',
    setUp(booking, { inDays, disrupt }) {
      const flight = inDays(2, 'YYZ', 'YQM');
      disrupt(flight, {
        // The app inserts this text into a sentence: "Due to a snow storm, ...".
        advisory: { en: 'a snow storm', fr: 'météorologique hivernale' },
      });
      addJourney(booking, [flight], 'FI');
    },
  },
  {
    recordLocator: 'RUSHED',
    firstName: 'Joy',
    story: 'The first flight of her connection is late',
    setUp(booking, { soon, connecting, disrupt }) {
      const first = soon('YYG', 'YYZ');
      // The second flight is worked out from the first before the delay is set, and only the first
      // gets a delay. The 75 minutes thus cut into the time for the change.
      const onward = connecting(first, 'YVR');
      disrupt(first, {
        delayMinutes: 75,
        reason: {
          en: 'Aircraft de-icing (Outside our control)',
          fr: "Dégivrage de l'avion (Indépendant de notre volonté)",
        },
      });
      // Both flights in one list make one journey with two segments, unlike in LONDON, where the
      // connection consists of two journeys.
      addJourney(booking, [first, onward], 'FI');
    },
  },
  {
    recordLocator: 'SWITCH',
    firstName: 'Gil',
    story: 'Connection moved after a cancellation, only its second flight in a lower cabin',
    setUp(booking, { inDays, connecting, disrupt }) {
      const cancelled = inDays(3, 'YFC', 'YYZ');
      disrupt(cancelled, { isCancelled: true, reason: SNOW });
      const first = inDays(4, 'YFC', 'YYZ');
      addJourney(booking, [first, connecting(first, 'YVR')], 'NV');
      // Both segments get the key of the one cancelled flight, as `markRebooked` makes no
      // difference between them.
      markRebooked(booking, cancelled);
      const [, onward] = getSegments(booking);
      // Changes the class on the fares of the second segment only, so the first keeps what
      // `addJourney` gave it. REBOOK passes the class to `addJourney` instead, which would apply
      // it to the whole journey. Without a second segment the empty list makes the loop do
      // nothing.
      for (const fare of onward?.fares ?? []) fare.classOfService = 'YD';
    },
  },
  {
    recordLocator: 'UNPAID',
    firstName: 'Kay',
    story: 'A checked bag is still to be paid',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(9, 'YYZ', 'YHZ')], 'FI');
    },
    // Extras that are to stay unpaid belong here. RETURN adds the same bag in `setUp`, where it is
    // not left to be paid.
    addUnpaidExtras(booking) {
      for (const segment of getSegments(booking)) addSsr(booking, segment, 'P-1', '1BAG');
    },
  },
  {
    recordLocator: 'POINTS',
    firstName: 'Mia',
    isMember: true,
    story: 'Paid partly with points',
    // No payment is added here. What sets this trip apart from the other ones out and back is the
    // fare `C1` on both journeys.
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(16, 'YYZ', 'YYT')], 'C1');
      addJourney(booking, [inDays(20, 'YYT', 'YYZ')], 'C1');
    },
  },
  {
    recordLocator: 'COUPON',
    firstName: 'Vic',
    story: 'Paid partly with a voucher',
    setUp(booking, { now, inDays }) {
      addJourney(booking, [inDays(18, 'YYZ', 'YUL')], 'FL');
      // Only the 75 from the voucher is entered here, which makes it a part of the price and not
      // the whole, unlike in WALLET.
      addPayment(booking, now, {
        methodCode: 'VO',
        type: 'Voucher',
        status: 'Approved',
        amount: 75,
        accountNumber: '8000012345',
      });
    },
  },
  {
    recordLocator: 'REFUND',
    firstName: 'Pam',
    story: 'Paid with two cards, of which one got some back. All of it can be refunded',
    setUp(booking, { now, inDays }) {
      addJourney(booking, [inDays(15, 'YYZ', 'YUL')], 'FR');
      // `as const` keeps the literal types. Without it `type` and `status` would widen to `string`
      // and no longer fit a union of allowed values after the spread.
      const card = { methodCode: 'MC', type: 'ExternalAccount', status: 'Approved' } as const;
      // The key of this payment is needed below, where the refund names it as its parent.
      const { paymentKey } = addPayment(booking, now, { ...card, amount: 100 });
      // Money given back is a payment with a negative amount: 100 and -30 leave 70 on this card.
      addPayment(booking, now, {
        ...card,
        amount: -30,
        parentKey: paymentKey,
        revealsParent: false,
      });
    },
  },
  {
    recordLocator: 'PURSES',
    firstName: 'Fin',
    story: 'Paid with two cards, a voucher and a credit. All of it can be refunded',
    setUp(booking, { now, inDays }) {
      addJourney(booking, [inDays(20, 'YYZ', 'YUL')], 'FR');
      const approved = { status: 'Approved' } as const;
      // Fills in what the three payments share, the status and the account number, so a call gives
      // only the three picked fields. Together the calls enter 60 + 50 + 40 = 150.
      const payBy = (payment: Pick<Payment, 'methodCode' | 'type' | 'amount'>) =>
        addPayment(booking, now, { ...approved, ...payment, accountNumber: '8000054321' });
      payBy({ methodCode: 'VI', type: 'ExternalAccount', amount: 60 });
      payBy({ methodCode: 'VO', type: 'Voucher', amount: 50 });
      payBy({ methodCode: 'CS', type: 'CustomerAccount', amount: 40 });
    },
  },
  {
    recordLocator: 'GIFTED',
    firstName: 'Ivy',
    story: 'Out and back, mostly paid with two vouchers. All of it can be refunded',
    setUp(booking, { now, inDays }) {
      addJourney(booking, [inDays(20, 'YYZ', 'YUL')], 'FR');
      addJourney(booking, [inDays(24, 'YUL', 'YYZ')], 'FR');
      const voucher = { methodCode: 'VO', type: 'Voucher', status: 'Approved' } as const;
      // The two vouchers differ in account number as well as amount, and together they come to 150
      // + 250 = 400.
      addPayment(booking, now, { ...voucher, amount: 150, accountNumber: '8000067890' });
      addPayment(booking, now, { ...voucher, amount: 250, accountNumber: '8000067891' });
    },
  },
  {
    recordLocator: 'WALLET',
    firstName: 'Una',
    story: 'Paid with a single voucher. All of it can be refunded',
    setUp(booking, { now, inDays }) {
      addJourney(booking, [inDays(20, 'YYZ', 'YUL')], 'FR');
      // The amount is read from the balance after the journey was added, so the voucher covers
      // exactly what is due, whatever the fare costs. Before `addJourney` the price of the flight
      // would be missing from it.
      addPayment(booking, now, {
        methodCode: 'VO',
        type: 'Voucher',
        status: 'Approved',
        amount: getBalance(booking).balanceDue,
        accountNumber: '8000076543',
      });
    },
  },
  {
    recordLocator: 'MYPASS',
    firstName: 'Zoe',
    isMember: true,
    story: 'Flies on a pass that she has bought',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(11, 'YTZ', 'YQB')], 'PI');
    },
  },
  {
    recordLocator: 'CREWED',
    firstName: 'Bea',
    isMember: true,
    story: 'Works for the airline, and flies out and back at a staff fare',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(10, 'YYZ', 'YHZ')], 'S0');
      addJourney(booking, [inDays(15, 'YHZ', 'YYZ')], 'S0');
    },
  },
  {
    recordLocator: 'SAVING',
    firstName: 'Amy',
    story: 'A fare with a promotion, and a tax that the price includes',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(17, 'YYZ', 'YOW')], 'FI');
      // Collects the fares of all segments. These are the objects in the booking and not copies,
      // so the charges pushed below become part of it. The journey must be there first, as the
      // fares come with it.
      const fares = getSegments(booking).flatMap(segment => segment.fares);
      for (const { charges } of fares.flatMap(fare => fare.passengerFares)) {
        charges.push(
          { type: 'PromotionDiscount', code: 'SALE', detail: 'Winter sale', amount: 25 },
          { type: 'IncludedTax', code: 'QST', detail: 'Quebec sales tax', amount: 6.4 },
        );
      }
    },
  },
  {
    recordLocator: 'DOLLAR',
    firstName: 'Ron',
    story: 'From Boston and back, paid in U.S. dollars',
    setUp(booking, { inDays }) {
      // Set before anything is added, so the currency is already in place when the journeys and
      // seats bring in their prices.
      booking.currencyCode = 'USD';
      addJourney(booking, [inDays(11, 'BOS', 'YTZ')], 'FI');
      addJourney(booking, [inDays(15, 'YTZ', 'BOS')], 'FI');
      for (const segment of getSegments(booking)) assignSeat(booking, segment, 'P-1', '12D');
    },
  },
  {
    recordLocator: 'BUNDLE',
    firstName: 'Liz',
    story: 'A basic fare with a seat paid for first, and a bundle later',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(13, 'YYZ', 'YHZ')], 'BS');
      for (const segment of getSegments(booking)) {
        assignSeat(booking, segment, 'P-1', '22A');
        // Draws the line between the two purchases: the seat is saved before the bundle is added.
        // With this call after `addBundle`, both would look like one purchase.
        markAsSaved(booking);
        addBundle(booking, segment, 'P-1', 'BB02');
      }
    },
  },
  {
    recordLocator: 'NOBAGS',
    firstName: 'Max',
    story: 'No bag can be added, they are sold out on his flight',
    setUp(booking, { inDays, disrupt }) {
      const flight = inDays(8, 'YYZ', 'YSJ');
      disrupt(flight, { areBagsSoldOut: true });
      addJourney(booking, [flight], 'FI');
    },
  },
  {
    recordLocator: 'AGENCY',
    firstName: 'Val',
    story: 'Booked by a travel agency, where she must ask for changes',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(19, 'YYZ', 'YUL')], 'FI');
      // The agency is recorded on the contacts of the booking, and the passengers stay as they
      // are.
      for (const contact of booking.contacts) {
        contact.sourceOrganization = 'AGT01';
        contact.companyName = 'Maple Travel';
      }
    },
  },
  {
    recordLocator: 'LITTLE',
    firstName: 'Tim',
    story: 'A boy who flies alone, out and back. Only an agent can change his flights',
    setUp(booking, { now, inDays }) {
      const [boy] = booking.passengers;
      // Overwrites the passenger in place instead of replacing him, so fields that `child` does
      // not return are kept. The gender comes last and wins over one from `child`.
      if (boy) Object.assign(boy, child('Tim', now), { gender: 'Male' });
      addJourney(booking, [inDays(9, 'YYZ', 'YOW')], 'FI');
      addJourney(booking, [inDays(13, 'YOW', 'YYZ')], 'FI');
      for (const segment of getSegments(booking)) addSsr(booking, segment, 'P-1', 'UMNR');
      assignSeats(booking, ['4A']);
    },
  },
  {
    recordLocator: 'BASICS',
    firstName: 'Bea',
    isMember: true,
    story: 'Checked in on a basic fare, which has no boarding pass in the app',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YHZ')], 'BS');
      checkInAllPassengers(booking, ['25D']);
    },
  },
  {
    recordLocator: 'POCKET',
    firstName: 'Nel',
    story:
      'Check-in is open for the way back on a basic fare, the carry-on was only for the way out',
    setUp(booking, { inDays, soon }) {
      // `addJourney` returns the journey it has added. Taking its segment here lets the carry-on
      // below go to the way out alone, where a loop over `getSegments` would add it to both
      // flights.
      const [wayOut] = addJourney(booking, [inDays(-3, 'YYZ', 'YHZ')], 'BS').segments;
      addJourney(booking, [soon('YHZ', 'YYZ')], 'BS');
      if (wayOut) addSsr(booking, wayOut, 'P-1', 'BDL');
      assignSeats(booking, ['24C']);
      // Journey 0 is the flight of three days ago. The way back stays open for check-in.
      markFlown(booking, 0);
    },
  },
  {
    recordLocator: 'KITTEN',
    firstName: 'Kit',
    story: 'With a cat in the cabin: check-in is open, the boarding pass comes from an agent',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YUL')], 'FI');
      for (const segment of getSegments(booking)) addSsr(booking, segment, 'P-1', 'PETC');
      assignSeats(booking, ['19A']);
    },
  },
  {
    recordLocator: 'SILENT',
    firstName: 'Lia',
    story:
      'Check-in is open, her contact has a Danish number and does not tell how she wants to be notified',
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YOW')], 'FI');
      for (const contact of booking.contacts) {
        // Replaces the whole list, so this becomes the only number of the contact.
        contact.phoneNumbers = [{ type: 'Home', number: '+45 12 34 56 78' }];
        // Removes the property altogether, so that the contact has no preference at all, not even
        // an empty one.
        delete contact.notificationPreference;
      }
      assignSeats(booking, ['16D']);
    },
  },
  {
    recordLocator: 'DOUBLE',
    firstName: 'Sam',
    story: 'Two passengers of the same name, check-in is open',
    // The first name repeats that of the first passenger, so it cannot tell the two apart. The key
    // can: the bundle below goes to `P-1` only.
    companions: () => [adult('Sam', { dateOfBirth: '1958-02-02T00:00:00' })],
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YTZ', 'YOW')], 'FI');
      for (const segment of getSegments(booking)) addBundle(booking, segment, 'P-1', 'SB02');
    },
  },
  {
    recordLocator: 'COUPLE',
    firstName: 'Bea',
    isMember: true,
    story: 'Two on a basic fare, the first a member of the lowest tier. Check-in is open',
    companions: () => [adult('Art', { gender: 'Male' })],
    setUp(booking, { soon }) {
      addJourney(booking, [soon('YYZ', 'YUL')], 'BS');
      for (const segment of getSegments(booking)) {
        // These seats are free of charge, because the app offers no bundles to passengers who have paid for a seat.
        assignSeat(booking, segment, 'P-1', '27A', { waiveFee: true });
        assignSeat(booking, segment, 'P-2', '27B', { waiveFee: true });
      }
    },
  },
  {
    recordLocator: 'BAGOUT',
    firstName: 'Pia',
    story: 'Out and back, with no bags left on the way back',
    setUp(booking, { inDays, disrupt }) {
      // Made first because only this flight is sold out of bags, but added second, so that it
      // remains the second journey.
      const wayBack = inDays(17, 'YYJ', 'YYZ');
      disrupt(wayBack, { areBagsSoldOut: true });
      addJourney(booking, [inDays(10, 'YYZ', 'YYJ')], 'FI');
      addJourney(booking, [wayBack], 'FI');
    },
  },
  {
    recordLocator: 'TWOBAG',
    firstName: 'Ted',
    story: 'A flight that takes no third bag',
    setUp(booking, { inDays, disrupt }) {
      const flight = inDays(7, 'YTZ', 'YQT');
      disrupt(flight, { checkedBagLimit: 2 });
      addJourney(booking, [flight], 'FI');
    },
  },
  {
    recordLocator: 'PACKED',
    firstName: 'Ava',
    story:
      'Only exit rows are left, for her, a child and a companion who speaks no English or French',
    companions: now => [child('Max', now), adult('Yuki')],
    setUp(booking, { inDays, disrupt }) {
      const flight = inDays(6, 'YYZ', 'SFO');
      // These are the seats to be sold, namely all outside the exit rows. They are read from the
      // aircraft of this flight, so the story still holds if the flight gets another type of
      // aircraft.
      const seats = getCabinSeats(flight.aircraft).filter(({ isExitRow }) => !isExitRow);
      disrupt(flight, { soldSeats: seats.map(({ designator }) => designator) });
      addJourney(booking, [flight], 'FI');
      for (const segment of getSegments(booking)) addSsr(booking, segment, 'P-3', 'LANG');
    },
  },
  {
    recordLocator: 'WINDOW',
    firstName: 'Wyn',
    story: 'On the first flight of the next day, somebody else has her seat',
    setUp(booking, { inDays, disrupt }) {
      // Seat 19A is sold on the flight in 13 days, while the booking is for the one in 12 days.
      // The clash appears only when she moves to the next day and wants to keep her seat.
      disrupt(inDays(13, 'YYZ', 'TPA'), { soldSeats: ['19A'] });
      addJourney(booking, [inDays(12, 'YYZ', 'TPA')], 'FI');
      assignSeats(booking, ['19A']);
    },
  },
  {
    recordLocator: 'CHORUS',
    firstName: 'Ivo',
    story: 'Nine travellers out and back, none of whom has a seat',
    // Six adults and two children join the first passenger, which makes nine. The arrow around
    // `adult` matters: `map` would otherwise pass the index as its second argument, where `adult`
    // takes an object with details.
    companions: now => [
      ...['Ana', 'Ben', 'Cleo', 'Dora', 'Emil', 'Fran'].map(first => adult(first)),
      ...['Gil', 'Hana'].map(first => child(first, now)),
    ],
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(20, 'YYZ', 'YHZ')], 'FI');
      addJourney(booking, [inDays(24, 'YHZ', 'YYZ')], 'FI');
    },
  },
  {
    recordLocator: 'ERRAND',
    firstName: 'Ali',
    story: 'Two out and back within a day, checked in both ways',
    companions: () => [adult('Jo')],
    setUp(booking, { soon, connecting }) {
      const wayOut = soon('YTZ', 'YOW');
      addJourney(booking, [wayOut], 'FI');
      // The way back is found as a connection to the way out, which keeps the two close together.
      // It is still a journey of its own, so the check-in below runs once for each direction.
      addJourney(booking, [connecting(wayOut, 'YTZ')], 'FI');
      checkInAllPassengers(booking, ['10A', '10B']);
    },
  },
  {
    recordLocator: 'UPWARD',
    firstName: 'Roz',
    story: 'On a flight for which a single fare is left in the front cabin',
    setUp(booking, { inDays, disrupt }) {
      const flight = inDays(10, 'YYZ', 'YYC');
      disrupt(flight, { soldOutFares: ['NV'] });
      addJourney(booking, [flight], 'FL');
    },
  },
  {
    recordLocator: 'LANDED',
    firstName: 'Ned',
    story: 'All flown',
    setUp(booking, { inDays }) {
      addJourney(booking, [inDays(-16, 'YYZ', 'YUL')], 'FI');
      addJourney(booking, [inDays(-9, 'YUL', 'YYZ')], 'FI');
      // One call marks one journey, so a trip that is flown completely needs a call for each
      // index.
      markFlown(booking, 0);
      markFlown(booking, 1);
    },
  },
  ...[1, 3, 6, 13, 34, 90].map((days, index): Story => ({
    recordLocator: `TRIP0${index + 1}`,
    firstName: 'Kim',
    isMember: true,
    story: `Number ${index + 1} of Kim's six`,
    setUp(booking, { inDays }) {
      // Even indexes fly out and odd ones fly back: out in 1 day, back in 3, out in 6, back in 13,
      // out in 34 and back in 90. The tuple type is needed, as TypeScript does not accept the
      // spread of a plain `string[]` for two fixed parameters.
      const stations: [string, string] = index % 2 === 0 ? ['YTZ', 'YQB'] : ['YQB', 'YTZ'];
      addJourney(booking, [inDays(days, ...stations)], 'FL');
    },
  })),
];

/**
 * Returns the segments of all journeys in the order in which they were added. The list is new on
 * each call, but the segments are those of the booking, so changes to them last. Without journeys
 * it is empty, and loops over it do nothing.
 */
function getSegments(booking: Booking) {
  return booking.journeys.flatMap(({ segments }) => segments);
}

/** Assigns seats in the order of the passengers, the same ones on every flight. */
function assignSeats(booking: Booking, seats: string[]): void {
  for (const segment of getSegments(booking)) {
    // A passenger beyond the end of `seats` gets 9A. Two such passengers would both ask for that
    // seat, so pass one seat for each passenger.
    booking.passengers.forEach(({ passengerKey }, index) =>
      assignSeat(booking, segment, passengerKey, seats[index] ?? '9A'),
    );
  }
}

/**
 * Seats come first, so that everybody has one when `checkIn` runs. It is then called once per
 * journey with the keys of all passengers, so this covers the entire booking and cannot check in
 * only a part of it.
 */
function checkInAllPassengers(booking: Booking, seats: string[]): void {
  assignSeats(booking, seats);
  const passengerKeys = booking.passengers.map(({ passengerKey }) => passengerKey);
  for (const { journeyKey } of booking.journeys) checkIn(booking, journeyKey, passengerKeys);
}

/**
 * Marks every segment in the booking as a replacement for the one cancelled flight. It therefore
 * suits only bookings in which no flight is left from before the change.
 */
function markRebooked(booking: Booking, cancelled: Flight): void {
  for (const segment of getSegments(booking)) {
    segment.changeReason = 'Irop';
    segment.replacedFlightKey = cancelled.key;
  }
}

/**
 * The status is kept per passenger and segment, so a journey with a connection is marked on each
 * of its flights. An index without a journey changes nothing and raises no error.
 */
function markFlown(booking: Booking, journeyIndex: number): void {
  for (const segment of booking.journeys[journeyIndex]?.segments ?? []) {
    for (const passenger of segment.passengers) passenger.liftStatus = 'Boarded';
  }
}
