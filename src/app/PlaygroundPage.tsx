import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { PlaygroundScreen } from '@/playground';
import { NavigationIdentifier } from '@/state';

const Stack = createNativeStackNavigator();

/** Opens the playground by itself, until the tabs lead there. */
export default function PlaygroundPage() {
  return (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={NavigationIdentifier.PlaygroundTabScreen}
          component={PlaygroundScreen}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
