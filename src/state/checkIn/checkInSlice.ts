import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BookingSnapshot } from '@/model/questions';
import type { AvailableAncillaries, Booking } from '@/model/records';

import { travellerLeft } from '../authentication/authenticationSlice';
import { NavigationIdentifier } from '../navigation/navigationIdentifier';

/** Where a step's back button leads, and what the step there was opened with. */
export interface BackActions {
  screen?: NavigationIdentifier;
  params?: object;
}

interface CheckInState {
  /** Screens that other flows use too look different during a check-in. */
  inCheckIn: boolean;
  /** The page of extras has not been open yet. */
  isFirstCustomizeLoad: boolean;
  /** Where the traveller returns to in the end. */
  origin: NavigationIdentifier;
  booking?: Booking;
  bookingSnapshot?: BookingSnapshot;
  journeyKey?: string;
  /** The passengers to check in. */
  selectedPaxKeys: string[];
  ancillaryAvailabilityResponse?: AvailableAncillaries;
  customizeBackActions?: BackActions;
  /** My trips has to load its bookings again when it is next shown. */
  refreshMyTrips: boolean;
}

interface OpenedExtras {
  offer?: AvailableAncillaries;
  backActions?: BackActions;
}

const initialState: CheckInState = {
  inCheckIn: false,
  isFirstCustomizeLoad: true,
  origin: NavigationIdentifier.HomeScreen,
  selectedPaxKeys: [],
  refreshMyTrips: false,
};

/** What an event tells of the state. */
type Told<Fields extends keyof CheckInState> = PayloadAction<Required<Pick<CheckInState, Fields>>>;

/** A check-in is over before the traveller comes to My trips, which must still hear of it. */
const startOver = ({ refreshMyTrips }: CheckInState) => ({ ...initialState, refreshMyTrips });

export const checkInSlice = createSlice({
  name: 'CheckIn',
  reducerPath: 'checkInState',
  initialState,
  reducers: {
    /** Ends what is left of an earlier check-in. No passengers: the traveller will select them. */
    checkInPrepared: (
      state,
      { payload }: Told<'booking' | 'journeyKey' | 'selectedPaxKeys'>,
    ): CheckInState => ({ ...startOver(state), ...payload }),

    checkInStarted(state, { payload }: Told<'origin' | 'bookingSnapshot'>) {
      Object.assign(state, payload, { inCheckIn: true });
    },

    checkInPassengersSelected(state, { payload }: PayloadAction<string[]>) {
      state.selectedPaxKeys = payload;
    },

    /** Who comes back to the extras brings neither their offer nor the way back again. */
    extrasOpened(state, { payload }: PayloadAction<OpenedExtras>) {
      state.isFirstCustomizeLoad = false;
      state.ancillaryAvailabilityResponse = payload.offer ?? state.ancillaryAvailabilityResponse;
      state.customizeBackActions = payload.backActions ?? state.customizeBackActions;
    },

    checkInLeft: startOver,

    /** By a check-in or a cancellation. */
    tripsChanged(state) {
      state.refreshMyTrips = true;
    },

    tripsRefreshed(state) {
      state.refreshMyTrips = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(travellerLeft, () => initialState);
  },
});

export const {
  checkInPrepared,
  checkInStarted,
  checkInPassengersSelected,
  extrasOpened,
  checkInLeft,
  tripsChanged,
  tripsRefreshed,
} = checkInSlice.actions;

export const getCheckIn = checkInSlice.selectSlice;
