import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ChangeOptionEnum } from '@/model/enumerations';

import { travellerLeft } from '../authentication/authenticationSlice';

interface ChangeFlightState {
  /** By journey key. None before the traveller has chosen. */
  changeOptionSelection?: Record<string, ChangeOptionEnum>;
}

const initialState: ChangeFlightState = {};

export const changeFlightSlice = createSlice({
  name: 'ChangeFlight',
  reducerPath: 'changeFlightState',
  initialState,
  reducers: {
    changeOptionsSelected: (
      _state,
      { payload }: PayloadAction<Record<string, ChangeOptionEnum>>,
    ) => ({ changeOptionSelection: payload }),

    /** Also when a booking is opened, or a new change begins: whatever was chosen before is over. */
    flightChangeLeft: () => initialState,
  },
  extraReducers: builder => {
    builder.addCase(travellerLeft, () => initialState);
  },
});

export const { changeOptionsSelected, flightChangeLeft } = changeFlightSlice.actions;

export const getChangeFlight = changeFlightSlice.selectSlice;
