/*
 * Renders the carry-on choice of a lone passenger in one of three forms, picked from the counts
 * alone. With no bag there is an add button. With a bag that may go, there is a remove link. With
 * a bag that has to stay, a text names the bundle that includes it. Nothing is stored here:
 * presses go to choose, and the parent passes the new count back.
 */
import { Text } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { type ChoosableBags, getBundleWithCarryOn } from '@/model/bags';
import { useTheme } from '@/theme';

import { getTooltipMessage } from './getTooltipMessage';
import { getStyles } from './styles';

interface OnlyPassengerProps extends ChoosableBags {
  count: number;
  choose: (count: number) => void;
}

/** If there is only one passenger, a button replaces the list. */
export function OnlyPassenger({ count, choose, ...passenger }: OnlyPassengerProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { minimum, maximum } = passenger;
  // With maximum 0, the add button still shows but is disabled.
  if (count === 0) {
    return (
      <Button
        text={localize('carryOnBaggage.button.add')}
        enabled={maximum > 0}
        onPress={() => choose(1)}
      />
    );
  }
  // With count 1 and minimum 0, the link can bring the count back to 0. With minimum 1, the bag
  // cannot be given back, so the text takes the link's place.
  return (
    <>
      <Button
        text={localize('carryOnBaggage.button.added')}
        leftIcon="checkmark_circle_filled"
        enabled={minimum === 0}
      />
      {minimum === 0 ? (
        <Button
          variant="link"
          underlined
          text={localize('carryOnBaggage.card.remove')}
          onPress={() => choose(0)}
          style={styles.remove}
        />
      ) : (
        <Text style={styles.text}>
          {localize(getTooltipMessage(getBundleWithCarryOn(passenger)))}
        </Text>
      )}
    </>
  );
}
