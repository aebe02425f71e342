import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useCacheQuery } from '@/cache';
import { NavigationIdentifier, ROUTE_PARAMS_KEY, type ScreenRoute } from '@/state';

import { getScreen } from './screens';

const Stack = createNativeStackNavigator();

const OPTIONS = { headerShown: false };

export function HomeStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {renderScreen(NavigationIdentifier.HomeScreen)}
    </Stack.Navigator>
  );
}

export function FlightStatusStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {renderScreen(NavigationIdentifier.FlightStatusScreen, { shouldAnimateMascot: true })}
      {renderScreen(NavigationIdentifier.FlightStatusResultsScreen)}
    </Stack.Navigator>
  );
}

export function MyTripsStackNavigator() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {renderScreen(NavigationIdentifier.MyTripsScreen, {})}
      {renderScreen(NavigationIdentifier.RetrieveBookingScreen)}
    </Stack.Navigator>
  );
}

/** Shows the loyalty programme to members, and the sign-in to guests. */
export function QuiloraStackNavigator() {
  const isAnonymousUser = useCacheQuery('CacheNavitaireUser').length === 0;
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      {isAnonymousUser
        ? renderScreen(NavigationIdentifier.SignInScreen, { isAppLaunch: false })
        : renderScreen(NavigationIdentifier.QuiloraScreen)}
    </Stack.Navigator>
  );
}

const renderScreen = (name: ScreenRoute, params?: object) => (
  <Stack.Screen
    name={name}
    getComponent={getScreen(name)}
    initialParams={{ [ROUTE_PARAMS_KEY]: params }}
  />
);
