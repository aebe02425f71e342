/*
 * Tests how seat records are built from a booking and repriced when another seat is chosen. The
 * cases describe travellers to `makeSeatSelection`, then check the current passenger's record and
 * the totals. The seat tests share one cabin, so their expected amounts can be worked out from its
 * prices. The last table checks separately which bundle follows from a fare and a bundle code.
 */
import { makePassengerSegment, makeSegment } from '../../../tests/support/bookings';
import {
  makeSeatMapUnit,
  makeSeatSelection,
  type SeatTraveller,
} from '../../../tests/support/seats';
import { ChargeType } from '../enumerations/charges';
import { FareBundleType } from '../enumerations/extras';
import { PassengerSeatFeeType, PassengerSSRService } from '../enumerations/seats';
import { getCurrentFareBundle } from './fareBundles';
import { getFlightChangeSeatsTotal, getTotalFees } from './seatFees';
import { getCurrentPassenger } from './seatSelection';
import { updateSelectedSeats } from './selectSeat';

const charge = (amount: number, type = ChargeType.ServiceCharge) => ({ amount, type });

/**
 * A seat's `group` selects its entry in `prices`. Group 7 has none, so 9B costs 0. For 5A the
 * price is 40 + 2 - 7 - 1 = 34: the included tax and the points do not change it.
 */
const cabin = {
  units: [
    makeSeatMapUnit({ designator: '1A', group: 3 }),
    makeSeatMapUnit({ designator: '5A', group: 2 }),
    makeSeatMapUnit({ designator: '9A', group: 1 }),
    makeSeatMapUnit({ designator: '9B', group: 7 }),
  ],
  prices: {
    1: [charge(20)],
    2: [
      charge(40),
      charge(2, ChargeType.Tax),
      charge(5, ChargeType.IncludedTax),
      charge(900, ChargeType.Points),
      charge(7, ChargeType.PromotionDiscount),
      charge(1, ChargeType.Discount),
    ],
    3: [charge(60.5)],
  },
};

test.each<[string, SeatTraveller, string, number]>([
  ['with its tax, less its discounts', {}, '5A', 34],
  ['at the difference to the saved seat', { savedSeat: '9A', paid: 25 }, '1A', 35.5],
  ['free of charge if it is cheaper than the saved seat', { savedSeat: '1A', paid: 50 }, '9A', 0],
  [
    'free of charge if it is the saved seat, even if its price has risen',
    { savedSeat: '1A', paid: 10 },
    '1A',
    0,
  ],
  ['free of charge if the seat map has no price', {}, '9B', 0],
])('a seat is sold %s', (_rule, traveller, seat, price) => {
  const before = makeSeatSelection({ ...cabin, travellers: [traveller] });
  const chosen = updateSelectedSeats(before, seat);
  // A new seat has the type `Amount` even if its fee is 0, as when 9A for 20 replaces 1A for 50.
  // The saved seat at no charge has no type.
  expect(getCurrentPassenger(chosen)).toMatchObject({
    selectedUnitKey: seat,
    selectedUnitDesignator: seat,
    seatFee: price,
    seatFeeType: traveller.savedSeat === seat ? undefined : PassengerSeatFeeType.Amount,
  });
  expect(getTotalFees(chosen.records)).toBe(price);
});

// A new fee marks a seat as bought but unsaved, even if it amounts to 0. In the second case there
// is no such fee, so the seat counts as assigned.
test.each<[string, SeatTraveller, string | undefined]>([
  ['saved, and then exchanged', { savedSeat: '9A', paid: 20, seat: '1A', bought: 60.5 }, '9A'],
  ['assigned free of charge', { seat: '9A' }, '9A'],
  ['chosen without a charge, but not saved', { seat: '9A', bought: 0 }, undefined],
])('which seat counts as saved after one was %s', (_rule, traveller, committedUnitKey) => {
  const selection = makeSeatSelection({ ...cabin, travellers: [traveller] });
  expect(getCurrentPassenger(selection)).toMatchObject({
    committedUnitKey,
    selectedUnitKey: traveller.seat,
  });
});

test('on a new flight seats cost their full price, and the credit for the old one is counted once', () => {
  const before = makeSeatSelection({
    ...cabin,
    isNewFlight: true,
    travellers: [{ savedSeat: '1A', paid: 50, seat: '9A', bought: 20 }],
  });
  expect(getCurrentPassenger(before)).toMatchObject({
    committedUnitKey: undefined,
    paidSeatCost: { amount: 0 },
    seatFee: 20,
  });
  // On an unchanged flight this seat would count as assigned, because it has no new fee. A new
  // flight has no saved segment, so nothing is committed.
  const takenAlong = makeSeatSelection({
    ...cabin,
    isNewFlight: true,
    travellers: [{ seat: '9A' }],
  });
  expect(getCurrentPassenger(takenAlong)?.committedUnitKey).toBeUndefined();

  // The credit already includes the seat in the booking: 20 - 50 = -30. Choosing 5A for 34 adds
  // only the difference of 14, which gives -16, the same as 34 - 50.
  const credit = getFlightChangeSeatsTotal(before);
  expect(credit).toBe(-30);
  expect(getTotalFees(before.records, credit)).toBe(-30);
  expect(getTotalFees(updateSelectedSeats(before, '5A').records, credit)).toBe(-16);
});

const { SpecialAssistance, PetInCabin } = PassengerSSRService;

// The order of `ssrServices` is fixed: assistance comes before the pet, even where PETC is listed
// first.
test.each([
  [['CABG'], true, []],
  [['PETC'], false, [PetInCabin]],
  [['PETC', 'WCHR'], false, [SpecialAssistance, PetInCabin]],
  [['WCHR'], false, [SpecialAssistance]],
])(
  'whether a passenger with the services %j may choose a seat: %s',
  (ssrs, isAvailable, ssrServices) => {
    const selection = makeSeatSelection({ ...cabin, travellers: [{ ssrs }] });
    expect(getCurrentPassenger(selection)).toMatchObject({ isAvailable, ssrServices });
  },
);

// An unrecognised bundle code overrides the fare: FL alone gives a bundle, but FL with `bdl` gives
// `None`. FB04 counts with SL but not with FR.
test.each([
  [undefined, undefined, FareBundleType.None],
  ['FI', undefined, FareBundleType.None],
  ['FL', undefined, FareBundleType.BrevanClassicFlexible],
  ['C0', undefined, FareBundleType.BrevanReservePinnar],
  ['P6', undefined, FareBundleType.BrevanReserveWendle],
  ['SV', undefined, FareBundleType.BrevanReserveCorvo],
  ['FL', 'bdl', FareBundleType.None],
  ['BS', 'BB02', FareBundleType.BasicPlusBindle],
  ['SI', 'SB01', FareBundleType.StandardStarterBindle],
  ['SL', 'FB04', FareBundleType.FlexibleMaxBindle],
  ['FR', 'FB04', FareBundleType.None],
  ['??', 'SB05', FareBundleType.StandardPlusCheckInBindle],
  ['BS', 'BB05', FareBundleType.BasicPlusCheckinBindle],
])('fare %s with bundle %s is %d', (productClass, bundleCode, expected) => {
  const segment = makeSegment({
    fares: [{ productClass }],
    passengerSegment: [makePassengerSegment({ passengerKey: 'P-1', bundleCode })],
  });
  expect(getCurrentFareBundle(segment, 'P-1')).toBe(expected);
});
