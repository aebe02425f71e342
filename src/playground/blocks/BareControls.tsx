import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { ColorPalette } from '@/theme';

import { Block } from '../Block';

/** What React Native makes by itself: the benchmark holds the components against these. */
export function BareControls() {
  const [text, setText] = useState('');
  const [isSelected, setIsSelected] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Block title="Bare Controls">
      <TextInput aria-label="Bare text" value={text} onChangeText={setText} />
      <Pressable role="button" onPress={() => setIsSelected(!isSelected)}>
        <Text style={isSelected && styles.selected}>Bare tab</Text>
      </Pressable>
      <Pressable role="button" onPress={() => setIsOpen(!isOpen)}>
        <Text>Bare sheet</Text>
      </Pressable>
      {isOpen && (
        <View ref={takeFocus} tabIndex={-1} style={styles.sheet}>
          <Text>Bare sheet content</Text>
        </View>
      )}
    </Block>
  );
}

/** As every sheet does, so that the keyboard and the screen reader go on there. */
const takeFocus = (sheet: View | null) => sheet?.focus();

const styles = StyleSheet.create({
  selected: { color: ColorPalette.lightBlue700 },
  sheet: { position: 'absolute', right: 0, bottom: 0, backgroundColor: ColorPalette.white },
});
