/*
 * Lets the user choose one item of a list through the platform's own picker, behind a box that
 * looks like the other fields. On Android, the native picker lies under the box, takes the presses
 * itself and passes a choice straight to `pick`. Elsewhere, a press opens a sheet with a wheel,
 * and the sheet's callbacks decide whether its position is reported. Both ways work with positions
 * in the list, which `useDropdownPicker` turns into values.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { operatingSystem } from '@/platform/operatingSystem';

import { AssistiveText, BaseTextInputState, PickerBox } from '../Field';
import { useFieldError } from '../Form';
import { PickerSheet } from '../PickerSheet';
import { PressArea } from '../PressArea';
import { ItemPicker } from './ItemPicker';
import { type DropdownPickerValues, useDropdownPicker } from './useDropdownPicker';

interface DropdownPickerProps<Value> extends DropdownPickerValues<Value> {
  /** Always shown above the chosen item. Without a title, the placeholder moves there once an item is chosen. */
  title?: string;
  placeholder: string;
  /**
   * A hint, or with `hasError` the error message.
   */
  assistiveText?: string;
  hasError?: boolean;
  enabled?: boolean;
}

export function DropdownPicker<Value>(props: DropdownPickerProps<Value>) {
  const { title, placeholder, assistiveText, hasError = false, enabled = true } = props;
  const picker = useDropdownPicker(props);
  // Changes only on Android, where the native picker reports focus. On other systems, the box does
  // not get the focused look.
  const [hasFocus, setHasFocus] = useState(false);
  // The view that stands for this field when errors are handled: the native picker on Android,
  // otherwise the pressable box.
  const control = useRef<View>(null);
  // Without `hasError`, the text is only a hint, so it must not be registered or announced as an
  // error.
  useFieldError(control, hasError ? assistiveText : undefined);

  const items = props.dropdownPickerList.map(item => item.label);
  const parts = [title ?? placeholder, picker.label ?? placeholder, assistiveText];
  // The set removes repeated parts and the filter removes missing ones. With the placeholder
  // "Kind" and no title, the label is "Kind" while nothing is chosen, not "Kind, Kind", and "Kind,
  // Home" once "Home" is chosen.
  const label = [...new Set(parts)].filter(Boolean).join(', ');
  const state = getState(enabled, hasError, hasFocus);
  const box = (
    <PickerBox
      state={state}
      header={title ?? (picker.label && placeholder)}
      value={picker.label}
      placeholder={placeholder}
    />
  );

  return (
    <View>
      {operatingSystem === 'android' ? (
        <View
          ref={frame => {
            // Android's own picker has no ref to its view. So this takes the view from the frame around it.
            if (frame) control.current = frame.firstElementChild as View | null;
          }}
        >
          <ItemPicker
            label={label}
            items={items}
            index={picker.index}
            placeholder={placeholder}
            prompt={title ?? placeholder}
            enabled={enabled}
            onPick={picker.pick}
            onFocus={() => setHasFocus(true)}
            onBlur={() => setHasFocus(false)}
            style={styles.picker}
          />
          {/* Covers Android's own field, which still gets the presses. */}
          <View pointerEvents="none" aria-hidden>
            {box}
          </View>
        </View>
      ) : (
        <PressArea ref={control} label={label} disabled={!enabled} onPress={picker.openWheel}>
          {box}
        </PressArea>
      )}
      <AssistiveText state={state}>{assistiveText}</AssistiveText>
      {picker.isWheelOpen && (
        <PickerSheet
          label={title ?? placeholder}
          initialValue={picker.index}
          onCancel={picker.closeWheel}
          onDone={picker.confirmWheel}
          onBackdropPress={picker.onBackdropPress}
        >
          {(index, onTurn) => (
            <ItemPicker label={label} items={items} index={index} onPick={onTurn} />
          )}
        </PickerSheet>
      )}
    </View>
  );
}

/**
 * The order of the checks sets the priority: disabled wins over focus, and focus over an error. A
 * field with an error thus looks focused while it has the focus, and shows the error colours again
 * afterwards.
 */
function getState(enabled: boolean, hasError: boolean, hasFocus: boolean): BaseTextInputState {
  if (!enabled) return BaseTextInputState.Disabled;
  if (hasFocus) return BaseTextInputState.Focused;
  return hasError ? BaseTextInputState.Error : BaseTextInputState.Default;
}

/**
 * Stretches the native picker over its frame, which gets its height from the box. A press anywhere
 * on the box therefore reaches the picker.
 */
const styles = StyleSheet.create({
  picker: {
    position: 'absolute',
    inset: 0,
    width: '100%',
    height: '100%',
    borderWidth: 0,
    borderRadius: 6,
  },
});
