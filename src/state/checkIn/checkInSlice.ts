import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BookingSnapshot } from '@/model/questions';
import type {
  Booking,
  CheckInKnowledge,
  ContactDetails,
  PassengerAddress,
  TripExtras,
} from '@/model/records';

import { travellerChanged } from '../authentication/authenticationSlice';
import { NavigationIdentifier } from '../navigation/navigationIdentifier';

interface CheckInState {
  /** Screens that other flows use too look different during a check-in. */
  inCheckIn: boolean;
  /** Where the traveller returns to in the end. */
  origin: NavigationIdentifier;
  /** As it was last read in state, with all that the traveller has entered and nobody has saved yet. */
  booking?: Booking;
  /** The traveller has changed the booking in state, and nobody knows yet what comes of it. */
  isChangeUnread: boolean;
  /** As it was when the check-in began, or was last saved. */
  bookingSnapshot?: BookingSnapshot;
  /**
   * The booking as it was after each step that the traveller has gone through. It fills the step again, also when what was
   * entered is lost.
   */
  completedSteps: Record<string, Booking>;
  journeyKey?: string;
  /** The passengers to check in. */
  selectedPaxKeys: string[];
  knowledge?: CheckInKnowledge;
  /** What each adult has given, by passenger key. The booking holds only the last one. */
  givenContacts: Record<string, ContactDetails>;
  /** Given by the first adult for all others. */
  reusedContact?: ContactDetails;
  reusedAddress?: PassengerAddress;
  /** As they were when the last step was opened, or come back to. */
  tripExtras?: TripExtras;
  /** My trips has to load its bookings again when it is next shown. */
  refreshMyTrips: boolean;
}

const initialState: CheckInState = {
  inCheckIn: false,
  origin: NavigationIdentifier.HomeScreen,
  isChangeUnread: false,
  completedSteps: {},
  selectedPaxKeys: [],
  givenContacts: {},
  refreshMyTrips: false,
};

/** What an event tells of the state. */
type Told<Fields extends keyof CheckInState> = PayloadAction<Required<Pick<CheckInState, Fields>>>;

/** A check-in is over before the traveller comes to My trips, which must still hear of it. */
const startOver = ({ refreshMyTrips }: CheckInState) => ({ ...initialState, refreshMyTrips });

/** An answer may come when its check-in is over, and even another one has begun. */
const isOfCheckIn = ({ recordLocator }: Booking, { booking }: CheckInState) =>
  booking?.recordLocator === recordLocator;

export const checkInSlice = createSlice({
  name: 'CheckIn',
  reducerPath: 'checkInState',
  initialState,
  reducers: {
    /** Ends what is left of an earlier check-in. No passengers: the traveller will select them. */
    checkInPrepared: (
      state,
      { payload }: Told<'booking' | 'journeyKey' | 'selectedPaxKeys' | 'knowledge' | 'origin'>,
    ): CheckInState => ({
      ...startOver(state),
      ...payload,
      inCheckIn: true,
      bookingSnapshot: { committedSnapshot: payload.booking },
    }),

    checkInPassengersSelected(state, { payload }: PayloadAction<string[]>) {
      state.selectedPaxKeys = payload;
    },

    /** The booking in state was read again. */
    checkInBookingRead(state, { payload }: PayloadAction<Booking>) {
      if (!isOfCheckIn(payload, state)) return;
      state.booking = payload;
      state.isChangeUnread = false;
    },

    checkInChangeUnread(state) {
      state.isChangeUnread = true;
    },

    /** Nothing that was entered until now can be lost any more. */
    checkInSaved(state, { payload }: PayloadAction<Booking>) {
      if (!isOfCheckIn(payload, state)) return;
      state.booking = payload;
      state.bookingSnapshot = { committedSnapshot: payload };
    },

    checkInStepCompleted(state, { payload: step }: PayloadAction<string>) {
      if (state.booking) state.completedSteps[step] = state.booking;
    },

    /** Unless it is for all, every adult gives their own. */
    checkInContactGiven(
      state,
      {
        payload,
      }: PayloadAction<{ passengerKey: string; contact: ContactDetails; isForAll: boolean }>,
    ) {
      state.givenContacts[payload.passengerKey] = payload.contact;
      state.reusedContact = payload.isForAll ? payload.contact : undefined;
    },

    checkInAddressReused(state, { payload }: PayloadAction<PassengerAddress | undefined>) {
      state.reusedAddress = payload;
    },

    tripExtrasLoaded(state, { payload }: PayloadAction<TripExtras>) {
      state.tripExtras = payload;
    },

    checkInLeft: startOver,

    /** By a check-in or a cancellation, also one made elsewhere. */
    tripsChanged(state) {
      state.refreshMyTrips = true;
    },
    tripsRefreshed(state) {
      state.refreshMyTrips = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(travellerChanged, () => initialState);
  },
});

export const {
  checkInPrepared,
  checkInPassengersSelected,
  checkInBookingRead,
  checkInChangeUnread,
  checkInSaved,
  checkInStepCompleted,
  checkInContactGiven,
  checkInAddressReused,
  tripExtrasLoaded,
  checkInLeft,
  tripsChanged,
  tripsRefreshed,
} = checkInSlice.actions;

export const getCheckIn = checkInSlice.selectSlice;
