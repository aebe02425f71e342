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
  /** Undefined until a request needs one. */
  token?: UserToken;
  /** The status of the latest `setToken` or `endSession`. */
  status: TaskStatus;
}

const initialState: AuthenticationState = { status: TaskStatus.IDLE };

export const setToken = createAsyncThunk(
  'authentication/setToken',
  async (token: UserToken | undefined) => token,
);

export const endSession = createAsyncThunk('authentication/endSession', signOutUser);

/**
 * The traveller has signed in or out, or was signed out because their credentials were refused. The slices of all flows are then
 * reset, because they contain data of the former traveller.
 */
export const travellerChanged = createAction('authentication/travellerChanged');

const authenticationSlice = createSlice({
  name: 'Authentication',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      // `endSession` does not store a token when it ends, because another member may have signed in by then.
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
