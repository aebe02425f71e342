import { combineSlices, configureStore } from '@reduxjs/toolkit';

import { localize } from '@/localization';
import { alerts } from '@/platform/alerts';
import { watchLateReads } from '@/services/request';
import { serviceApis } from '@/services/serviceApis';
import {
  configureSession,
  getClearReadsActions,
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
      serializableCheck: { warnAfter: Infinity }, // a slow check only means that the machine is busy
      immutableCheck: false, // not needed, because state is frozen: writing to it throws
    }).concat(watchLateReads, ...serviceApis.map(api => api.middleware)),
  // The tools would record every action, including card numbers and passwords that are sent to a service.
  devTools: false,
});

configureSession({
  getToken: () => reduxStore.getState().authenticationState.token,
  setToken: token => reduxStore.dispatch(setToken(token)),
  clearReads: () => getClearReadsActions(reduxStore.getState()).forEach(reduxStore.dispatch),
  leaveScreens() {
    returnToOpenTab();
    // An alert, because the screens that could show this message are closed.
    alerts.show({
      title: localize('signIn.signInError.title'),
      message: localize('signIn.signInError.message'),
      buttons: [{ label: localize('signIn.signInError.gotItCta') }],
    });
  },
  unregisterDevice: member => unregisterDevice(reduxStore.dispatch, member),
});

travellerChanges.add(() => reduxStore.dispatch(travellerChanged()));
