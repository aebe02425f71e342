import { NavigationContext } from '@react-navigation/native';
import { type Ref, type RefObject, use, useImperativeHandle, useRef } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import type { IconName } from '@/assets';
import { useLocalization } from '@/localization';
import { keyboard } from '@/platform/keyboard';
import { lastPress } from '@/platform/lastPress';
import { useTheme } from '@/theme';

import { AssistiveText, BaseTextInputState, getFieldStyles } from '../Field';
import { useFieldError } from '../Form';
import { getPlatformAutoComplete } from './autofill';
import { FieldIcon } from './FieldIcon';
import { getStyles } from './styles';
import { type TextFieldProps, useBaseTextInput } from './useBaseTextInput';

export interface BaseTextInputProps
  extends
    TextFieldProps,
    Pick<TextInputProps, 'autoCapitalize' | 'autoComplete' | 'keyboardType' | 'secureTextEntry'> {
  ref?: Ref<BaseTextInputRef>;
  style?: StyleProp<ViewStyle>;
  placeholder?: string;
  /** What to enter, or what is wrong with it. */
  assistiveText?: string;
  /** Always shown above the text. Without it, the placeholder moves there while the field has text or the focus. */
  placeholderHeader?: string;
  placeholderHeaderAccessibilityLabel?: string;
  /** Read out instead of the placeholder. */
  accessibilityLabel?: string;
  /** Says how to fill in the field, and is read out last. Phones announce by themselves that it is a text field. */
  accessibilityRole?: string;
  leftIcon?: IconName;
  leftIconStyle?: StyleProp<ViewStyle>;
  leftIconAccessibilityLabel?: string;
  leftIconOnPress?: () => void;
  rightIcon?: IconName;
  rightIconStyle?: StyleProp<ViewStyle>;
  rightIconAccessibilityLabel?: string;
  rightIconOnPress?: () => void;
  isRightIconVisible?: boolean;
  /** Opens an explanation of the field. Adds an info icon at the end of the field. */
  onInfoPress?: () => void;
}

export interface BaseTextInputRef {
  /** For moving the screen reader to the field. */
  containerRef: RefObject<TextInput | null>;
  /** For opening the keyboard. */
  textInputRef: RefObject<TextInput | null>;
}

export function BaseTextInput({ ref, ...props }: BaseTextInputProps) {
  const { placeholder, placeholderHeader, assistiveText, maxLength } = props;
  const { localize } = useLocalization();
  const navigation = use(NavigationContext);
  const theme = useTheme();
  const field = useBaseTextInput(props);
  const fieldStyles = getFieldStyles(theme, field.state);
  const styles = getStyles(theme);

  // Screen readers focus the input itself. If they read out a view around it instead, travellers could not check or correct
  // single letters.
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ containerRef: input, textInputRef: input }), []);
  useFieldError(
    input,
    props.baseTextInputState === BaseTextInputState.Error ? assistiveText : undefined,
  );

  const openKeyboard = () => {
    // Android's back key closes the keyboard, but the field keeps the focus. `focus` does nothing in such a field.
    if (!keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  };

  const isInUse = field.hasFocus || field.shownText !== '';
  const header = placeholderHeader ?? (isInUse ? placeholder : undefined);
  const label = [
    props.accessibilityLabel ?? props.placeholderHeaderAccessibilityLabel ?? placeholder,
    assistiveText,
    maxLength && localize('baseTextInput.maxLengthAccessibilityLabel', { maxLength }),
    props.accessibilityRole,
  ]
    .filter(Boolean)
    .join(', ');
  // Once a field has text, Android's screen reader reads out its placeholder instead of its label (React Native issue 55004). Only
  // hidden passwords keep their label.
  const isLabelIgnored =
    Platform.OS === 'android' && field.shownText !== '' && !props.secureTextEntry;

  return (
    <View style={props.style}>
      <Pressable
        style={fieldStyles.box}
        accessible={false}
        tabIndex={-1}
        // If a disabled field got `focus`, React Native could no longer close the keyboard of the field that really has the focus.
        onPress={field.isEditable ? openKeyboard : undefined}
      >
        {props.leftIcon && (
          <FieldIcon
            icon={props.leftIcon}
            label={props.leftIconAccessibilityLabel}
            onPress={props.leftIconOnPress}
            style={[styles.leftIcon, props.leftIconStyle]}
          />
        )}
        <View style={fieldStyles.texts}>
          {header && (
            <Text style={fieldStyles.header} aria-hidden>
              {header}
            </Text>
          )}
          {!isInUse && (
            // This replaces the input's own placeholder, which cannot wrap.
            <Text style={[fieldStyles.value, fieldStyles.placeholder]} aria-hidden>
              {placeholder}
            </Text>
          )}
          <TextInput
            ref={input}
            style={[fieldStyles.value, styles.input, !isInUse && StyleSheet.absoluteFill]}
            aria-label={label}
            placeholder={isLabelIgnored ? label : undefined}
            // When the last letter is deleted, the placeholder must not appear for a moment.
            placeholderTextColor="transparent"
            value={field.shownText}
            cursorColor={theme.colors.brand}
            selectionHandleColor={theme.colors.brand}
            // Android fills the selection with exactly this colour, so it must differ from the colour of the text. iPhones use a
            // paler shade for the selection, and the full colour for the cursor.
            selectionColor={Platform.OS === 'android' ? theme.colors.accent : theme.colors.brand}
            editable={field.isEditable}
            maxLength={field.maxLength}
            keyboardType={props.keyboardType}
            secureTextEntry={props.secureTextEntry}
            autoCapitalize={props.autoCapitalize ?? 'none'}
            autoComplete={getPlatformAutoComplete(props.autoComplete)}
            autoCorrect={false}
            returnKeyType="done"
            inputAccessoryViewButtonLabel={localize('picker.actions.done')}
            onFocus={event => {
              lastPress.current = { control: event.currentTarget, navigation };
              field.onFocus();
            }}
            onBlur={field.onBlur}
            onChangeText={field.onChangeText}
            onSubmitEditing={field.onSubmitEditing}
          />
        </View>
        {props.rightIcon && props.isRightIconVisible && (
          <FieldIcon
            icon={props.rightIcon}
            label={props.rightIconAccessibilityLabel}
            onPress={props.rightIconOnPress}
            style={[styles.rightIcon, props.rightIconStyle]}
          />
        )}
        {props.onInfoPress && (
          <FieldIcon
            icon="info"
            label={localize('baseTextInput.rightIconAccessibilityLabel.info')}
            onPress={props.onInfoPress}
            style={styles.rightIcon}
          />
        )}
      </Pressable>
      <AssistiveText state={field.state}>{assistiveText}</AssistiveText>
    </View>
  );
}
