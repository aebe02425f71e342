import { combineSlices, configureStore } from '@reduxjs/toolkit';

import { watchLateReads } from '@/services/request';
import { serviceApis } from '@/services/serviceApis';
import { forgetReads, startSession, unregisterDevice } from '@/services/session';

import {
  authenticationReducer,
  setToken,
  travellerLeft,
} from './authentication/authenticationSlice';
import { bagsSlice } from './bags/bagsSlice';
import { changeFlightSlice } from './changeFlight/changeFlightSlice';
import { checkInSlice } from './checkIn/checkInSlice';
import { NavigationIdentifier } from './navigation/navigationIdentifier';
import { navigationContainer, returnToTabs } from './navigation/navigator';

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
  forgetTraveller() {
    const { dispatch, getState } = reduxStore;
    dispatch(travellerLeft());
    forgetReads(getState()).forEach(dispatch);
  },
  leaveScreens() {
    const routes = navigationContainer.isReady() ? navigationContainer.getRootState()?.routes : [];
    const tabs = routes?.findIndex(({ name }) => name === NavigationIdentifier.BottomTabs) ?? -1;
    // On the way into the app there is nothing to leave yet, and the tabs themselves say what has happened.
    if (tabs >= 0 && tabs < (routes?.length ?? 0) - 1) returnToTabs();
  },
  unregisterDevice: member => unregisterDevice(reduxStore.dispatch, member),
});
