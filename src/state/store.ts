import { combineSlices, configureStore } from '@reduxjs/toolkit';

import { watchLateReads } from '@/services/request';
import { forgetReads } from '@/services/reservations';
import { serviceApis } from '@/services/serviceApis';
import { startSession, unregisterDevice } from '@/services/session';

import { authenticationReducer, setToken } from './authentication/authenticationSlice';
import { bagsSlice } from './bags/bagsSlice';
import { changeFlightSlice } from './changeFlight/changeFlightSlice';
import { checkInSlice } from './checkIn/checkInSlice';

const SLOW_CHECK = { warnAfter: 500 };

export const reduxStore = configureStore({
  reducer: combineSlices(
    { authenticationState: authenticationReducer },
    checkInSlice,
    bagsSlice,
    changeFlightSlice,
    ...serviceApis,
  ),
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({ serializableCheck: SLOW_CHECK, immutableCheck: SLOW_CHECK }).concat(
      watchLateReads,
      ...serviceApis.map(api => api.middleware),
    ),
  // They would record every action, and with it card numbers and passwords on their way to a service.
  devTools: false,
});

startSession({
  getToken: () => reduxStore.getState().authenticationState.token,
  setToken: token => reduxStore.dispatch(setToken(token)),
  unregisterDevice: () => unregisterDevice(reduxStore.dispatch),
  forgetReads() {
    const { dispatch, getState } = reduxStore;
    for (const action of forgetReads(getState().navitaireApi)) dispatch(action);
  },
});
