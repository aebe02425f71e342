/*
 * Opens the cancellation result screen with different outcomes and checks which facts and notes it
 * shows. Each case overrides a few parameters of an approved card refund. The facts are read from
 * the accessibility labels, the notes from the visible text, so both ways of reading the page are
 * covered.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { PaymentType } from '@/model/enumerations';
import { navigationContainer, NavigationIdentifier, openScreen, type RouteParams } from '@/state';

import { makeBooking } from '../../../../tests/support/bookings';
import { CancellationProcessedScreen } from './CancellationProcessedScreen';

const SCREEN = NavigationIdentifier.CancellationProcessedScreen;
const Stack = createNativeStackNavigator();

/**
 * The base for all cases: an approved refund of 1234.5 to one card, with no trips left.
 */
const refunded: RouteParams[typeof SCREEN] = {
  booking: makeBooking({ currencyCode: 'CAD', journeys: [] }),
  hasTrips: false,
  refundAmount: 1234.5,
  isTravelCredits: false,
  isApproved: true,
  paymentCardType: PaymentType.UATP,
  isAgentBooking: false,
};
/**
 * A contact with a customer number is what turns "Reservation credit" into "Account credit" in the
 * cases below.
 */
const ofMember = {
  ...refunded.booking,
  contacts: [{ customerNumber: '1111111111', phoneNumbers: [] }],
};
const credited = { isTravelCredits: true, paymentCardType: undefined };

/**
 * The prefix "Total" matches both "Total refund" and "Total credit". Other labels on the page,
 * such as those of buttons, are filtered out by this pattern.
 */
const FACT = /^(Vouchers|Credit type|Payment type|Total|Points refunded|Status) /;

/**
 * The openings of the notes are enough to tell them apart.
 */
const REFUND_NOTE = 'Refund will be issued';
const CREDIT_NOTE = 'If your booking was registered';
const POINTS_NOTE = 'Your points will be credited back';
const HELP = 'Please contact our Call Centre';

// The amounts show the format too: 1234.5 becomes "$1,234.50 CAD", but the whole amount 75 becomes
// "$75 CAD".
test.each<[what: string, Partial<typeof refunded>, facts: string[], notes: string[]]>([
  [
    'to a card',
    {},
    ['Payment type Universal Air Travel Plan', 'Total refund $1,234.50 CAD', 'Status Approved'],
    [REFUND_NOTE],
  ],
  [
    'that one of several cards has declined',
    { isApproved: false, paymentCardType: undefined, refundPoints: 500 },
    ['Total refund $1,234.50 CAD', 'Points refunded 500 pts', 'Status Declined'],
    [HELP, POINTS_NOTE],
  ],
  [
    'as a credit for a member',
    { ...credited, booking: ofMember },
    ['Credit type Account credit', 'Total credit $1,234.50 CAD', 'Status Approved'],
    [CREDIT_NOTE],
  ],
  [
    'as a credit for the booking',
    credited,
    ['Credit type Reservation credit', 'Total credit $1,234.50 CAD', 'Status Approved'],
    [CREDIT_NOTE],
  ],
  [
    'that was partly returned to a voucher',
    { ...credited, refundAmount: 193.34, voucherAmount: 75 },
    [
      'Vouchers returned $75 CAD',
      'Credit type Reservation credit',
      'Total credit $193.34 CAD',
      'Status Approved',
    ],
    [CREDIT_NOTE],
  ],
  [
    'that was only returned to vouchers',
    { refundAmount: 0, voucherAmount: 75, paymentCardType: undefined },
    ['Vouchers returned $75 CAD', 'Status Approved'],
    [REFUND_NOTE],
  ],
  [
    'through a travel agency',
    { ...credited, isAgentBooking: true },
    ['Payment type Unavailable', 'Total refund $1,234.50 CAD', 'Status Approved'],
    [CREDIT_NOTE],
  ],
])(
  'a cancellation shows the facts and notes about a refund %s',
  async (_what, outcome, facts, notes) => {
    // The stack starts on an empty screen, so the tested screen is reached by navigation and gets
    // its parameters that way.
    const { container } = render(
      <NavigationContainer ref={navigationContainer}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="before">{() => null}</Stack.Screen>
          <Stack.Screen name={SCREEN} component={CancellationProcessedScreen} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // An explicit `undefined` in a case, as for `paymentCardType`, replaces the value from
    // `refunded`, because a spread copies it too.
    await act(async () => openScreen(SCREEN, { ...refunded, ...outcome }));

    // Non-breaking spaces become plain ones, or the expected strings would not match.
    const labels = [...container.querySelectorAll('[aria-label]')].map(
      it => it.getAttribute('aria-label')?.replaceAll('\u00a0', ' ') ?? '',
    );
    // The labels keep their order in the document, so this also checks the order of the facts.
    expect(labels.filter(label => FACT.test(label))).toEqual(facts);
    // The found notes follow the order of this list, not that of the page, so each case must name
    // its notes in this order.
    const all = [REFUND_NOTE, CREDIT_NOTE, HELP, POINTS_NOTE];
    expect(all.filter(note => container.textContent?.includes(note))).toEqual(notes);
  },
);
