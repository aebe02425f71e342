/*
 * Draws the controls with which a user chooses a value: stepper, switch, checkboxes and radio
 * buttons. Each control is controlled from outside: it gets its value as a prop and reports
 * changes through a callback. The stepper's value lives in the playground's shared state, while
 * the others use local state that is lost when the block unmounts.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { Checkbox, RadioButton, Stepper, Switch } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { Block } from '../Block';
import { getStyles } from '../styles';
import { changePlayground, usePlaygroundScreen } from '../usePlaygroundScreen';

export function StepperSample() {
  const { localize } = useLocalization();
  // Read from the shared state and written back through changePlayground, so the block's title and
  // the stepper show the same number. The stepper is given the range 0 to 5.
  const value = usePlaygroundScreen('stepperValue');
  return (
    <Block title={`Stepper : ${value}`}>
      <Stepper
        currentValue={value}
        minValue={0}
        maxValue={5}
        accessibilityMinusButtonText={localize(
          'checkedBaggage.stepper.minus.oneBag.accessibility.label',
        )}
        accessibilityPlusButtonText={localize(
          'checkedBaggage.stepper.plus.oneBag.accessibility.label',
        )}
        onValueChange={stepperValue => changePlayground({ stepperValue })}
      />
    </Block>
  );
}

export function Switches() {
  const [value, setValue] = useState(false);
  return (
    <Block title="Switch">
      <Switch accessibilityLabel="Notifications" value={value} onValueChange={setValue} />
    </Block>
  );
}

export function Checkboxes() {
  const theme = useTheme();
  const { typography } = theme;
  const [isChecked, setIsChecked] = useState(false);
  // One state drives all the checkboxes in both blocks. Ticking any enabled one also changes the
  // disabled ones, which shows their checked look without a separate sample.
  const box = { isChecked, onChange: setIsChecked };
  // The fragment lets one component return two blocks, as the light and dark boxes need different
  // backgrounds but share their state.
  return (
    <>
      <Block title="Light Mode">
        <Checkbox {...box} mode="light">
          <Text role="link" onPress={() => {}} style={getStyles(theme).messageBody}>
            I agree to <Text style={typography.hyperlinkLargeText}>Terms & Conditions </Text>
            of the quilora program
          </Text>
        </Checkbox>
        <Checkbox {...box} mode="light" label="with label enabled" />
        <Checkbox {...box} mode="light" label="with label disabled" disabled />
        <Checkbox {...box} mode="light" />
      </Block>
      <Block title="Dark Mode" look="dark">
        <Checkbox {...box} mode="dark" label="with label enabled" />
        <Checkbox {...box} mode="dark" label="with label disabled" disabled />
        <Checkbox {...box} mode="dark" />
      </Block>
    </>
  );
}

export function RadioButtons() {
  // The two enabled buttons have separate states, so choosing one doesn't clear the other. Their
  // setters are passed directly as onPress, so whatever the button passes to it becomes the new
  // state. The disabled pair has fixed values.
  const [isOneSelected, setIsOneSelected] = useState(false);
  const [isTwoSelected, setIsTwoSelected] = useState(true);
  return (
    <Block title="Radio Button">
      <RadioButton isSelected={isOneSelected} onPress={setIsOneSelected} />
      <RadioButton label="Click me!" isSelected={isTwoSelected} onPress={setIsTwoSelected} />
      <RadioButton label="Click me!" disabled isSelected={false} onPress={() => {}} />
      <RadioButton label="Click me!" disabled isSelected onPress={() => {}} />
    </Block>
  );
}
