import { Text, View } from 'react-native';

import { Icon, Picture } from '@/assets';
import { TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { BAG_DESCRIPTIONS, type BagCardTexts } from './bagTexts';
import { getStyles } from './styles';

/** The card around it has the label for screen readers. */
export function BagCardBody(props: BagCardTexts) {
  const { type, feeText, feeSubtitle, feesDetails, bundleLabel } = props;
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  const { picture, title, subLine, bodyText } = BAG_DESCRIPTIONS[type];
  return (
    <>
      <View style={styles.row}>
        <Picture name={picture} height={80} />
        <TextColumn width={130}>
          <Text style={styles.title}>{localize(title)}</Text>
          <Text style={styles.text}>{localize(subLine)}</Text>
          <Text style={styles.text}>{localize(bodyText)}</Text>
          {feeText !== undefined && (
            <View style={styles.feeLine}>
              <Text style={styles.fee}>{feeText}</Text>
              <View style={styles.feeEnd}>
                {feeSubtitle && <Text style={styles.text}>{localize(feeSubtitle)}</Text>}
                <Icon name="chevron_small_right" />
              </View>
            </View>
          )}
          {feesDetails && <Text style={styles.text}>{localize(feesDetails)}</Text>}
        </TextColumn>
      </View>
      {bundleLabel && (
        <View style={styles.bundle}>
          <Icon name="checkmark_circle_filled" color={theme.colors.success} />
          <Text style={[styles.title, styles.bundleText]}>{localize(bundleLabel)}</Text>
        </View>
      )}
    </>
  );
}
