import { Text, View } from 'react-native';

import { settings } from '@/platform/settings';

export function App() {
  return (
    <View>
      <Text>{settings.services.reservations.url}</Text>
    </View>
  );
}
