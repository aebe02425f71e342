import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';

import { signOutUserAndGetAnonymousToken, type UserToken } from '@/services/session';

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

export const endSession = createAsyncThunk(
  'authentication/endSession',
  signOutUserAndGetAnonymousToken,
);

const authenticationSlice = createSlice({
  name: 'Authentication',
  initialState,
  reducers: {},
  extraReducers: builder => {
    for (const task of [setToken, endSession]) {
      builder
        .addCase(task.pending, state => {
          state.status = TaskStatus.PENDING;
        })
        .addCase(task.fulfilled, (state, { payload }) => {
          state.token = payload;
          state.status = TaskStatus.IDLE;
        })
        .addCase(task.rejected, state => {
          state.status = TaskStatus.REJECTED;
        });
    }
  },
});

export const authenticationReducer = authenticationSlice.reducer;
