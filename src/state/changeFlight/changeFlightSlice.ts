import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ChangeOptionEnum } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { travellerChanged } from '../authentication/authenticationSlice';

interface FlightChange {
  /** What the traveller has chosen for each journey, by its key in the original booking. */
  changeOptionSelection: Record<string, ChangeOptionEnum>;
  /** The saved booking before its flights were changed. */
  originalBooking: Booking;
  /**
   * Whether the airline had disrupted any flight of the booking before the change. If so, changes cost less, and cancelled
   * flights are refunded completely.
   */
  isDisrupted: boolean;
}

/** Empty if the flights of the session's booking have not been changed. */
type ChangeFlightState = Partial<FlightChange>;

const initialState: ChangeFlightState = {};

export const changeFlightSlice = createSlice({
  name: 'ChangeFlight',
  reducerPath: 'changeFlightState',
  initialState,
  reducers: {
    /** The flights of the session's booking were changed. Nothing is saved or paid yet. */
    flightsChanged: (_state, { payload }: PayloadAction<FlightChange>) => payload,

    /**
     * The traveller has left the flight change. Also dispatched when the saved booking is retrieved for the booking details, and
     * when a check-in or another flight change begins.
     */
    flightChangeLeft: () => initialState,
  },
  extraReducers: builder => {
    builder.addCase(travellerChanged, () => initialState);
  },
});

export const { flightChangeLeft, flightsChanged } = changeFlightSlice.actions;

export const getChangeFlight = changeFlightSlice.selectSlice;
