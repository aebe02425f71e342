/*
 * Shows the cards of the home screen in their different situations, along with the quick actions
 * and the sign-in banner with and without bookings. One complete card record is the base, and the
 * variants override the fields that make up their situation. None of the actions has an effect.
 */
import { FlightStatus } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { SignInBanner } from '@/widgets/member';
import { type HomeCardData, HomeFlightCard, HomeQuickActions } from '@/widgets/trips';

import { Block } from '../Block';
import { createDate } from '../createDate';

/**
 * The change flags are plain data and not derived from the times here. Whoever edits the times
 * must adjust the flags as well.
 */
const BOARDING: HomeCardData = {
  loading: false,
  error: false,
  status: FlightStatus.OnTime,
  isCancelled: false,
  flightIds: ['QB124'],
  departureAirportId: 'YTZ',
  departureCity: 'Toronto-City',
  departureTimeEstimated: createDate(),
  departureTimeActual: createDate(),
  isDepartureTimeChanged: false,
  arrivalAirportId: 'YHZ',
  arrivalCity: 'Halifax',
  arrivalTimeEstimated: createDate({ hour: '12' }),
  arrivalTimeActual: createDate({ hour: '12' }),
  isArrivalTimeChanged: false,
  isActionRequired: false,
  canManageBooking: true,
  showCheckIn: false,
  canCheckIn: false,
  showBoardingPass: true,
  canViewBoardingPass: true,
  showDepartingIcon: true,
};

/**
 * The delayed card moves both actual times, sets both flags and swaps the boarding pass for
 * check-in. The loading and error cards keep the full flight data, so they also show how the card
 * treats data in those states.
 */
const CARDS: HomeCardData[] = [
  BOARDING,
  {
    ...BOARDING,
    status: FlightStatus.Delayed,
    departureTimeActual: createDate({ hour: '11' }),
    isDepartureTimeChanged: true,
    arrivalTimeActual: createDate({ hour: '14' }),
    isArrivalTimeChanged: true,
    showBoardingPass: false,
    showCheckIn: true,
    canCheckIn: true,
  },
  { ...BOARDING, status: FlightStatus.Cancelled, isCancelled: true, isActionRequired: true },
  { ...BOARDING, loading: true },
  { ...BOARDING, error: true },
];

/**
 * Spread into each card, so a new required handler needs adding in this one place.
 */
const ACTIONS = {
  onManageBooking: noop,
  onBoardingPassTap: noop,
  onCheckIn: noop,
  onSeeDetails: noop,
  onRefresh: noop,
};

export const HomeSamples = () => (
  <Block title="Home">
    {CARDS.map((card, index) => (
      <HomeFlightCard key={index} cardData={card} {...ACTIONS} />
    ))}
    <HomeQuickActions navigateToFlightStatus={noop} navigateToRetrieveBooking={noop} />
    <SignInBanner hasBookings onPress={noop} />
    <SignInBanner hasBookings={false} onPress={noop} />
  </Block>
);
