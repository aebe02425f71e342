import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useCacheQuery } from '@/cache';
import { GIVEN, NavigationIdentifier, type ScreenRoute } from '@/state';

import { getScreen } from './screens';

const Stack = createNativeStackNavigator();

const OPTIONS = { headerShown: false };

export function HomeStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {screen(NavigationIdentifier.HomeScreen)}
    </Stack.Navigator>
  );
}

export function FlightStatusStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {screen(NavigationIdentifier.FlightStatusScreen, { shouldAnimateMascot: true })}
      {screen(NavigationIdentifier.FlightStatusResultsScreen)}
    </Stack.Navigator>
  );
}

export function MyTripsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {screen(NavigationIdentifier.MyTripsScreen, {})}
      {screen(NavigationIdentifier.RetrieveBookingScreen)}
    </Stack.Navigator>
  );
}

/** Members find their programme here, everybody else the way in. */
export function QuiloraStackNavigator() {
  const isAnonymousUser = useCacheQuery('CacheNavitaireUser').length === 0;
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {isAnonymousUser
        ? screen(NavigationIdentifier.SignInScreen, { isAppLaunch: false })
        : screen(NavigationIdentifier.QuiloraScreen)}
    </Stack.Navigator>
  );
}

const screen = (name: ScreenRoute, params?: object) => (
  <Stack.Screen name={name} getComponent={getScreen(name)} initialParams={{ [GIVEN]: params }} />
);
