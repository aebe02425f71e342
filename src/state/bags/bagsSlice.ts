import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import { travellerLeft } from '../authentication/authenticationSlice';
import { flightChangeLeft } from '../changeFlight/changeFlightSlice';
import { checkInLeft, checkInPrepared } from '../checkIn/checkInSlice';

/** How many checked bags, by passenger key. */
type BagCounts = Record<string, number>;

type SsrKeys = Record<string, string>;
type SsrKeysByCode = Record<string, SsrKeys>;

/** The bags on one journey, as they were when the traveller first opened them and as they are now. */
export interface JourneyBags {
  originalCheckedBaggageSelection?: BagCounts;
  checkedBaggageSelection?: BagCounts;
  /** By passenger key and SSR code: the key that buys the bag. */
  checkedBaggagePassengerKeyMap?: SsrKeysByCode;
  /** The keys of the passengers who have one. */
  originalCarryOnBaggageSelection?: string[];
  carryOnBaggageSelection?: string[];
  /** By passenger key: the key that buys the bag. */
  carryOnBaggagePassengerKeyMap?: SsrKeys;
}

/** By journey key. */
type BagsState = Record<string, JourneyBags>;

type OfJourney<Told> = PayloadAction<{ journeyKey: string } & Told>;

const initialState: BagsState = {};
const NO_BAGS: JourneyBags = {};

const getDraft = (state: BagsState, journeyKey: string) => (state[journeyKey] ??= {});

export const bagsSlice = createSlice({
  name: 'Bags',
  reducerPath: 'bagsState',
  initialState,
  reducers: {
    /** Tells who has a carry-on bag. Only the first time counts: later the answer holds the traveller's own changes. */
    journeyBagsOpened(state, { payload }: OfJourney<{ carryOnHolders: string[] }>) {
      const bags = getDraft(state, payload.journeyKey);
      bags.originalCarryOnBaggageSelection ??= payload.carryOnHolders;
      bags.carryOnBaggageSelection ??= bags.originalCarryOnBaggageSelection;
    },

    /** Tells how many bags everybody has, too. Again only the first time counts. */
    checkedBagsOffered(
      state,
      { payload }: OfJourney<{ counts: BagCounts; ssrKeys: SsrKeysByCode }>,
    ) {
      const bags = getDraft(state, payload.journeyKey);
      bags.originalCheckedBaggageSelection ??= payload.counts;
      bags.checkedBaggagePassengerKeyMap = payload.ssrKeys;
    },

    checkedBagsSelected(state, { payload }: OfJourney<{ counts: BagCounts }>) {
      getDraft(state, payload.journeyKey).checkedBaggageSelection = payload.counts;
    },

    carryOnBagsOffered(state, { payload }: OfJourney<{ ssrKeys: SsrKeys }>) {
      getDraft(state, payload.journeyKey).carryOnBaggagePassengerKeyMap = payload.ssrKeys;
    },

    carryOnBagsSelected(state, { payload }: OfJourney<{ passengerKeys: string[] }>) {
      getDraft(state, payload.journeyKey).carryOnBaggageSelection = payload.passengerKeys;
    },

    /** The changes are sent, or given up. */
    journeyBagsLeft(state, { payload }: PayloadAction<string>) {
      delete state[payload];
    },
  },
  extraReducers: builder => {
    builder.addMatcher(
      isAnyOf(checkInPrepared, checkInLeft, flightChangeLeft, travellerLeft),
      () => initialState,
    );
  },
  selectors: {
    getJourneyBags: (state, journeyKey: string) => state[journeyKey] ?? NO_BAGS,
  },
});

export const {
  journeyBagsOpened,
  checkedBagsOffered,
  checkedBagsSelected,
  carryOnBagsOffered,
  carryOnBagsSelected,
  journeyBagsLeft,
} = bagsSlice.actions;

export const { getJourneyBags } = bagsSlice.selectors;
