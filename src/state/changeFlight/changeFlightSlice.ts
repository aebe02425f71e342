import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ChangeOptionEnum } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { travellerChanged } from '../authentication/authenticationSlice';

interface FlightChange {
  /** By journey key of the original booking. */
  changeOptionSelection: Record<string, ChangeOptionEnum>;
  /** As it was saved when its flights were changed. */
  originalBooking: Booking;
  /** The airline had disrupted one of them by then. That makes a change cheaper, and what is cancelled comes back whole. */
  isDisrupted: boolean;
}

/** Empty unless the booking in state has changes of its flights. */
type ChangeFlightState = Partial<FlightChange>;

const initialState: ChangeFlightState = {};

export const changeFlightSlice = createSlice({
  name: 'ChangeFlight',
  reducerPath: 'changeFlightState',
  initialState,
  reducers: {
    /** In state only: nothing is saved or paid yet. */
    flightsChanged: (_state, { payload }: PayloadAction<FlightChange>) => payload,

    /** Also when a booking is opened, or a new change begins: whatever was chosen before is over. */
    flightChangeLeft: () => initialState,
  },
  extraReducers: builder => {
    builder.addCase(travellerChanged, () => initialState);
  },
});

export const { flightChangeLeft, flightsChanged } = changeFlightSlice.actions;

export const getChangeFlight = changeFlightSlice.selectSlice;
