/*
 * Draws a card from a background picture with the tier name, an optional Wayfarer badge and an
 * optional membership number on top. The program level selects the pictures and, through
 * `useMembershipCard`, whether the badge appears. The card's height follows from its width and the
 * proportions of the background, while the measured width is fed back to size that picture.
 * Pressing the number row copies the number and then tells the caller.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Picture, pictures } from '@/assets';
import { CompactText, HeadingText, IconButton, PressArea, useCompactScale } from '@/components';
import { useLocalization } from '@/localization';
import { getLocale } from '@/model/dates';
import { type BrevanProgramLevel, LanguageCode } from '@/model/enumerations';
import { accessibleAbbreviation } from '@/model/utilities';
import { ColorPalette, useTheme } from '@/theme';

import { getTierName } from '../QuiloraBadge';
import { getStyles } from './styles';
import { useMembershipCard } from './useMembershipCard';

interface MembershipCardProps {
  programLevel: BrevanProgramLevel;
  /**
   * Without a number, or with an empty one, the whole row with the copy button is left out.
   */
  quiloraNumber?: string;
  /**
   * Called when the Wayfarer badge is pressed, which is possible only above the Basic level.
   */
  onBadgePress: () => void;
  /** Called after the number was copied. */
  onQuiloraNumberPress: () => void;
}

/** The member's card. It fills the available width. */
export function MembershipCard(props: MembershipCardProps) {
  const { programLevel, quiloraNumber = '' } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The returned `onQuiloraNumberPress` is not the prop of the same name: it copies the number
  // first and calls the prop afterwards. The row and its icon must use the returned one, or
  // nothing is copied.
  const { isWayfarer, formattedQuiloraNumber, onQuiloraNumberPress } = useMembershipCard(
    programLevel,
    quiloraNumber,
    props.onQuiloraNumberPress,
  );
  // Stays 0 until the first layout reports the real width, so the background picture gets its size
  // only after that.
  const [width, setWidth] = useState(0);
  // Applied to the width of the badge picture: 70 at a scale of 1, 84 at a scale of 1.2.
  const scale = useCompactScale();

  const tier = getTierName(programLevel);
  // Languages other than French get the English picture. The tier name picture needs the full
  // word, so Tovin in French gives `membership_card_tier_name_tovin_french`.
  const language = getLocale().languageCode === LanguageCode.FR ? 'french' : 'english';
  // `as const` keeps the exact picture names in the type, so the compiler can check the lookup in
  // `pictures`. Two levels share the 'merrow' art, because `getTierName` maps both to that name.
  const art = `membership_card_${tier}` as const;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.card, { aspectRatio: pictures[art].width / pictures[art].height }]}
    >
      <Picture name={art} width={width} style={StyleSheet.absoluteFill} />
      <View style={styles.tier}>
        <HeadingText
          headingLevel="h2"
          title={localize('membershipCard.levelLabel')}
          style={styles.level}
        />
        <View accessible role="img" aria-label={localize(`quilora.${tier}AccessibilityLabel`)}>
          <Picture name={`membership_card_tier_name_${tier}_${language}`} height={24} />
        </View>
      </View>

      {isWayfarer && (
        <PressArea
          label={localize('membershipCard.wayfarerButtonAccessibilityLabel')}
          onPress={props.onBadgePress}
          style={styles.wayfarer}
        >
          <Picture
            name="membership_card_wayfarer_badge"
            width={70 * scale}
            style={styles.wayfarerBadge}
          />
          <CompactText style={styles.wayfarerText}>
            {localize('membershipCard.wayfarerLabel.part1')}
          </CompactText>
          <CompactText style={styles.wayfarerText}>
            {localize('membershipCard.wayfarerLabel.part2')}
          </CompactText>
        </PressArea>
      )}

      {quiloraNumber !== '' && (
        <View style={styles.numberRow}>
          <CompactText
            aria-label={localize('membershipCard.membershipNumberAccessibilityLabel', {
              number: accessibleAbbreviation(quiloraNumber),
            })}
            style={styles.number}
          >
            {formattedQuiloraNumber}
          </CompactText>
          <IconButton
            icon="copy"
            size={20}
            color={ColorPalette.white}
            label={localize('membershipCard.copyToClipboardButtonAccessibilityLabel')}
            onPress={onQuiloraNumberPress}
          />
          {/* Makes the whole row pressable. */}
          <Pressable
            onPress={onQuiloraNumberPress}
            tabIndex={-1}
            aria-hidden
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </View>
  );
}
