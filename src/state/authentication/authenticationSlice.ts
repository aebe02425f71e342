import {
  createAction,
  createAsyncThunk,
  createSlice,
  isFulfilled,
  isPending,
  isRejected,
} from '@reduxjs/toolkit';

import { signOutUser, type UserToken } from '@/services/session';

export enum TaskStatus {
  REJECTED = 0,
  PENDING = 1,
  IDLE = 2,
}

interface AuthenticationState {
  /** None until the first request needs one. */
  token?: UserToken;
  /** Of the latest `setToken` or `endSession`. */
  status: TaskStatus;
}

const initialState: AuthenticationState = { status: TaskStatus.IDLE };

export const setToken = createAsyncThunk(
  'authentication/setToken',
  async (token: UserToken | undefined) => token,
);

export const endSession = createAsyncThunk('authentication/endSession', signOutUser);

/** Somebody has signed in, or is signed out, by their wish or not. Every slice then forgets what it knows of who was here. */
export const travellerChanged = createAction('authentication/travellerChanged');

const authenticationSlice = createSlice({
  name: 'Authentication',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      // The end of a session stores none: somebody else may have signed in before it is over.
      .addCase(setToken.fulfilled, (state, { payload }) => {
        state.token = payload;
      })
      .addMatcher(isPending(setToken, endSession), state => {
        state.status = TaskStatus.PENDING;
      })
      .addMatcher(isFulfilled(setToken, endSession), state => {
        state.status = TaskStatus.IDLE;
      })
      .addMatcher(isRejected(setToken, endSession), state => {
        state.status = TaskStatus.REJECTED;
      });
  },
});

export const authenticationReducer = authenticationSlice.reducer;
