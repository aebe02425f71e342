/*
 * Lists every name in `iconNames` with its icon, in a wrapping grid of three columns.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon, iconNames } from '@/assets';

import { Block } from '../Block';

export function Icons() {
  return (
    <Block title="Icons">
      <View style={styles.icons}>
        {iconNames.map(name => (
          <View key={name} style={styles.icon}>
            <Icon name={name} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </Block>
  );
}

/**
 * Three cells of 33.3% fill 99.9% of a row. A column gap would push the third one to the next
 * line, so only rows have a gap.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  icon: { width: '33.3%', alignItems: 'center', gap: 4 },
  name: { fontSize: 10, textAlign: 'center' },
});
