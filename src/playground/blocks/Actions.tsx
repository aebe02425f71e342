/*
 * Draws a row of buttons from one table, where each entry holds a label and what happens on a
 * press. Some entries name a modal, which `openModal` puts into the playground's state for
 * `PlaygroundModals` to draw. Others leave the gallery through `openScreen` with sample data, open
 * a web page, or crash the app on purpose. A new action needs only a new entry in `ACTIONS`.
 */
import { Button, type ButtonProps } from '@/components';
import { PaymentFlowType, PaymentType } from '@/model/enumerations';
import { openURL } from '@/model/utilities';
import { nativeCrash } from '@/platform/nativeCrash';
import { settings } from '@/platform/settings';
import { NavigationIdentifier, openScreen } from '@/state';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import { sampleBooking } from '../sampleBooking';
import { openModal } from '../usePlaygroundScreen';

/**
 * Both crashes use this text, so reports of either kind can be found by the same words.
 */
const CRASH_MESSAGE = 'Playground crash';

/** Throws an error that is not caught, like a fault in any screen. */
function scriptCrash(message: string): never {
  // Buttons call this from a press handler. React's error boundaries do not catch errors from
  // there, so it reaches the global handler.
  throw new Error(message);
}

/**
 * Returns a handler instead of opening the modal at once. A direct call of `openModal` in the
 * table would run while this module loads.
 */
const open = (modal: PlaygroundModal) => () => openModal(modal);

/**
 * Each `text` must be unique, because it also serves as the React key of its button.
 */
const ACTIONS: Pick<ButtonProps, 'text' | 'variant' | 'onPress'>[] = [
  { text: 'Open Modal', onPress: open(PlaygroundModal.Example) },
  {
    text: 'More Info',
    // The host comes from the settings, so each deployment opens its own website. `void` drops the
    // result, since nothing here waits for it.
    onPress: () => void openURL(`https://${settings.hosts.airline}/en-ca/about-brevan/quilora`),
  },
  {
    text: 'Show Loading Page',
    variant: 'secondary',
    onPress: open(PlaygroundModal.LoadingPage),
  },
  {
    text: 'Show Flight Status Loading',
    variant: 'secondary',
    onPress: open(PlaygroundModal.FlightStatusLoading),
  },
  {
    text: 'Show Check in complete Loading',
    variant: 'secondary',
    onPress: open(PlaygroundModal.CheckInCompleteLoading),
  },
  {
    text: 'Show Flight search Loading',
    variant: 'secondary',
    onPress: open(PlaygroundModal.FlightSearchLoading),
  },
  {
    text: 'Show Change Flight Complete Loading',
    variant: 'secondary',
    onPress: open(PlaygroundModal.ChangeFlightCompleteLoading),
  },
  { text: 'Open Flight Route Error Modal', onPress: open(PlaygroundModal.InformativeDialog) },
  { text: 'Open Bottom Sheet Modal', onPress: open(PlaygroundModal.BottomSheet) },
  { text: 'Open Subtitle Bottom Sheet Modal', onPress: open(PlaygroundModal.BottomSheetSubtitle) },
  {
    text: 'Open Seat Selection Sheet Modal E195',
    onPress: open(PlaygroundModal.BottomSheetSeatSelectionE195),
  },
  {
    text: 'Open Seat Selection Sheet Modal Q400',
    onPress: open(PlaygroundModal.BottomSheetSeatSelectionQ400),
  },
  { text: 'Open Your Fare Modal', onPress: open(PlaygroundModal.YourFareSheet) },
  { text: 'Open Flight Details Modal', onPress: open(PlaygroundModal.FlightDetails) },
  {
    text: 'Open Check In Flow',
    // Leads to the playground's own `CheckInScreen`, which in turn links to single pages.
    onPress: () => openScreen(NavigationIdentifier.CheckInScreen),
  },
  { text: 'Force Native Crash', onPress: () => nativeCrash(CRASH_MESSAGE) },
  { text: 'Force Script Crash', onPress: () => scriptCrash(CRASH_MESSAGE) },
  {
    text: 'Payment Success Screen',
    // Opens the page as if a payment of 10.2 by Visa had just succeeded. This handler itself pays
    // nothing: the booking is a sample and the amount is fixed.
    onPress: () =>
      openScreen(NavigationIdentifier.PaymentSuccessScreen, {
        flowType: PaymentFlowType.CheckIn,
        booking: sampleBooking,
        paymentType: PaymentType.VISA,
        amount: 10.2,
      }),
  },
  {
    text: 'Open Create Account Screen',
    // The sign-up pages opened with an empty object get no values from earlier steps, so each can
    // be viewed by itself.
    onPress: () => openScreen(NavigationIdentifier.SignUpCreateAccountScreen, {}),
  },
  {
    text: 'Open Sign Up Personal Information Screen',
    onPress: () => openScreen(NavigationIdentifier.SignUpPersonalInformationScreen, {}),
  },
  {
    text: 'Open Create Quilora Phone Number Screen',
    onPress: () => openScreen(NavigationIdentifier.SignUpPhoneNumberScreen, {}),
  },
  {
    text: 'Open Account Created Screen',
    // This page comes at the end of a sign-up, so it is given an invented member to show.
    onPress: () =>
      openScreen(NavigationIdentifier.SignUpAccountCreatedScreen, {
        email: 'fay.reed@example.com',
        firstName: 'Fay',
        quiloraNumber: '1234567890',
      }),
  },
  {
    text: 'Cancellation Processed Screen',
    // Passes a refund in money and one in points together, 125 and 500, for an approved
    // cancellation. Change the flags here to see other variants of the page.
    onPress: () =>
      openScreen(NavigationIdentifier.CancellationProcessedScreen, {
        booking: sampleBooking,
        hasTrips: true,
        refundAmount: 125,
        refundPoints: 500,
        isTravelCredits: false,
        isApproved: true,
        paymentCardType: PaymentType.VISA,
        isAgentBooking: false,
      }),
  },
];

/**
 * Spreading an entry hands its label, variant and handler to the button. Entries without a variant
 * leave the choice to the default of `Button`.
 */
export const Actions = () => (
  <Block title="Actions" isRow>
    {ACTIONS.map(action => (
      <Button key={action.text} {...action} />
    ))}
  </Block>
);
