/*
 * Shows the conditions for sitting in an exit row, either for acceptance or just for information.
 * One flag decides the title, the closing disclaimer and the buttons. The conditions themselves
 * are the same in both cases and scroll, while the buttons stay below them. The sheet keeps no
 * state: it reports the answer, and the caller closes it.
 */
import { ScrollView, Text, View } from 'react-native';

import { AppBottomSheet, Button } from '@/components';
import { useLocalization } from '@/localization';
import { Characters } from '@/model/limits';
import { useTheme } from '@/theme';

import { getSheetStyles } from './styles';

/**
 * The ends of the text keys, in the order in which they are shown. Each one needs a text under
 * seatSelectionSheet.restricted. Because of as const, the compiler knows the exact keys that are
 * built from them.
 */
const CONDITIONS = [
  'age',
  'notResponsibleForAnotherPerson',
  'notTravelingWithServiceAnimal',
  'operateEmergencyExit',
  'determineExitDoorSafety',
  'hearInstructions',
  'noConditions',
] as const;

interface ExitRowSheetProps {
  /** Whether the passenger may sit in an exit row. If so, the conditions have to be accepted. Otherwise, they are only shown. */
  isElegible: boolean;
  /**
   * Serves for dismissing the sheet, for the cancel button and for the button that confirms having
   * read it. The caller cannot tell these apart.
   */
  onClose: () => void;
  /**
   * Needed whenever isElegible is true: the cancel and select buttons appear together, and not
   * without it. It has no effect if isElegible is false.
   */
  onAccept?: () => void;
}

export function SeatSelectionExitRowBottomSheet({
  isElegible,
  onClose,
  onAccept,
}: ExitRowSheetProps) {
  const { localize } = useLocalization();
  const styles = getSheetStyles(useTheme());
  // Part of a text key, so its spelling has to match the keys:
  // seatSelectionSheet.restricted.elegible.title, for example.
  const kind = isElegible ? 'elegible' : 'inelegible';
  return (
    <AppBottomSheet
      wrapContent
      title={localize(`seatSelectionSheet.restricted.${kind}.title`)}
      onDismiss={onClose}
    >
      <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
        <Text style={styles.text}>{localize('seatSelectionSheet.restricted.subtitle')}</Text>
        <View style={styles.conditions}>
          {CONDITIONS.map(condition => (
            <View key={condition} style={styles.condition}>
              <Text style={styles.bullet} aria-hidden>
                {Characters.BULLET_POINT_CHARACTER}
              </Text>
              <Text style={[styles.text, styles.conditionText]}>
                {localize(`seatSelectionSheet.restricted.${condition}`)}
              </Text>
            </View>
          ))}
        </View>
        {isElegible && (
          <Text style={styles.text}>
            {localize('seatSelectionSheet.restricted.elegible.disclaimer')}
          </Text>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {!isElegible && (
          <Button
            variant="secondary"
            text={localize('seatSelectionSheet.restricted.inelegible.gotIt.cta')}
            onPress={onClose}
            style={styles.button}
          />
        )}
        {isElegible && onAccept && (
          <>
            <Button
              variant="tertiary"
              text={localize('seatSelectionSheet.restricted.elegible.cancel.cta')}
              onPress={onClose}
              style={styles.button}
            />
            <Button
              variant="secondary"
              text={localize('seatSelectionSheet.restricted.elegible.select.cta')}
              onPress={onAccept}
              style={styles.button}
            />
          </>
        )}
      </View>
    </AppBottomSheet>
  );
}
