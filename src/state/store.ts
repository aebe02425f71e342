import { combineSlices, configureStore } from '@reduxjs/toolkit';

import { localize } from '@/localization';
import { alerts } from '@/platform/alerts';
import { watchLateReads } from '@/services/request';
import { serviceApis } from '@/services/serviceApis';
import {
  getClearReadsActions,
  configureSession,
  travellerChanges,
  unregisterDevice,
} from '@/services/session';

import {
  authenticationReducer,
  setToken,
  travellerChanged,
} from './authentication/authenticationSlice';
import { changeFlightSlice } from './changeFlight/changeFlightSlice';
import { checkInSlice } from './checkIn/checkInSlice';
import { returnToOpenTab } from './navigation/navigator';

export const reduxStore = configureStore({
  reducer: combineSlices(
    { authenticationState: authenticationReducer },
    checkInSlice,
    changeFlightSlice,
    ...serviceApis,
  ),
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({
      serializableCheck: { warnAfter: Infinity }, // how long it takes tells only how busy the machine is
      immutableCheck: false, // state is frozen: whoever writes to it fails at once
    }).concat(watchLateReads, ...serviceApis.map(api => api.middleware)),
  // They would record every action, and with it card numbers and passwords on their way to a service.
  devTools: false,
});

configureSession({
  getToken: () => reduxStore.getState().authenticationState.token,
  setToken: token => reduxStore.dispatch(setToken(token)),
  clearReads: () => getClearReadsActions(reduxStore.getState()).forEach(reduxStore.dispatch),
  leaveScreens() {
    returnToOpenTab();
    // No screen is left that could tell it.
    alerts.show({
      title: localize('signIn.signInError.title'),
      message: localize('signIn.signInError.message'),
      buttons: [{ label: localize('signIn.signInError.gotItCta') }],
    });
  },
  unregisterDevice: member => unregisterDevice(reduxStore.dispatch, member),
});

travellerChanges.add(() => reduxStore.dispatch(travellerChanged()));
