/*
 * Builds a text field, a toggling tab, a horizontal list and a sheet from basic React Native
 * parts. The sheet is mounted only while it is open, and its ref callback then moves the focus
 * into it.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { ColorPalette } from '@/theme';

import { Block } from '../Block';

/**
 * Runs from 0 to 367. The numbers are unique, so each also serves as its own list key.
 */
const DAYS_OF_A_YEAR = Array.from({ length: 368 }, (_, index) => index);

/** Plain React Native controls. The benchmark compares the components with them. */
export function BareControls() {
  const [text, setText] = useState('');
  const [isSelected, setIsSelected] = useState(false);
  // The sheet's ref callback lives outside the component and keeps its identity, so it runs only
  // when the sheet appears or goes. An inline function would take the focus back on each render.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Block title="Bare Controls">
      <TextInput aria-label="Bare text" value={text} onChangeText={setText} />
      <Pressable role="button" onPress={() => setIsSelected(!isSelected)}>
        <Text style={isSelected && styles.selected}>Bare tab</Text>
      </Pressable>
      <View role="group" aria-label="Bare list">
        <FlatList
          horizontal
          tabIndex={0}
          data={DAYS_OF_A_YEAR}
          keyExtractor={String}
          renderItem={({ item }) => <Text style={styles.day}>{item}</Text>}
          getItemLayout={(_, index) => ({ index, length: 117, offset: 117 * index })}
        />
      </View>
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

/** Moves the focus to the sheet, as all sheets do, so that the keyboard and the screen reader continue there. */
const takeFocus = (sheet: View | null) => sheet?.focus();

/**
 * The width of a day must equal the 117 in getItemLayout, which places items without measuring
 * them: item 10 starts at 117 * 10 = 1170.
 */
const styles = StyleSheet.create({
  day: { width: 117 },
  selected: { color: ColorPalette.lightBlue700 },
  sheet: { position: 'absolute', right: 0, bottom: 0, backgroundColor: ColorPalette.white },
});
