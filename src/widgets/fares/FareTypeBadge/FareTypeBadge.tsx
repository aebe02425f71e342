/*
 * Shows a fare type as a coloured badge whose title and colour come from a table. Whether it is a
 * plain view or a button depends on `hasFareDescription`, so the badge offers a press only when
 * there is something to explain. The press reports the fare type and leaves it to the parent to
 * show the description.
 */
import { View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText, PressArea } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { FareType } from '@/model/enumerations';
import { ColorPalette, useTheme } from '@/theme';

import { hasFareDescription } from '../FareTypeBottomSheet';
import { getStyles } from './styles';

interface FareTypeBadgeProps {
  fareType: FareType;
  /** Not called for a fare without a description. */
  onPress: (fareType: FareType) => void;
}

const { steelGrey500, lightBlue600, grey600 } = ColorPalette;

/**
 * A `Record` over all fare types, so a new type does not compile until it has a title and a
 * colour, and the lookup below needs no fallback.
 */
const LOOKS: Record<FareType, { title: TextKey; color: string }> = {
  [FareType.Basic]: { title: 'fareType.basic', color: steelGrey500 },
  [FareType.Standard]: { title: 'fareType.standard', color: steelGrey500 },
  [FareType.Flexible]: { title: 'fareType.flexible', color: steelGrey500 },
  [FareType.Wendle]: { title: 'fareType.wendle', color: steelGrey500 },
  [FareType.Corvo]: { title: 'fareType.corvo', color: lightBlue600 },
  [FareType.Pinnar]: { title: 'fareType.pinnar', color: lightBlue600 },
  [FareType.ReAccommodation]: { title: 'fareType.reAccommodation', color: steelGrey500 },
  [FareType.Mixed]: { title: 'fareType.mixed', color: steelGrey500 },
  [FareType.Upgraded]: { title: 'fareType.upgraded', color: lightBlue600 },
  [FareType.Unavailable]: { title: 'fareType.unavailable', color: grey600 },
};

/** Shows the name of a fare. If the fare has a description, the badge can be pressed. */
export function FareTypeBadge({ fareType, onPress }: FareTypeBadgeProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { title, color } = LOOKS[fareType];
  const text = localize(title);
  const look = [styles.badge, { backgroundColor: color }];
  // Without a description there is no press area and no info icon, so nothing suggests that the
  // badge reacts.
  if (!hasFareDescription(fareType)) {
    return (
      <View style={look}>
        <CompactText style={styles.text}>{text}</CompactText>
      </View>
    );
  }
  // The `hitSlop` adds 10 on each side, so a badge of the minimum height of 28 can be pressed over
  // a height of 48.
  return (
    <PressArea label={text} onPress={() => onPress(fareType)} hitSlop={10} style={look}>
      <CompactText style={styles.text}>{text}</CompactText>
      <Icon name="info" size={16} color={ColorPalette.white} />
    </PressArea>
  );
}
