/*
 * Draws a fare as a radio button with its name, its tag and a list of features. The fare type
 * selects the name, features and premium look, while the tag decides what stands beside the name,
 * whether the card is paler and whether it can be pressed. The button has one label for all of
 * this, put together from the same data as the visible texts.
 */
import { Text, View } from 'react-native';

import {
  CompactText,
  LimitedText,
  LineIcon,
  LONG_WORD_SCALE,
  PressArea,
  ShadowView,
  TextColumn,
} from '@/components';
import { useLocalization } from '@/localization';
import { FareType } from '@/model/enumerations';
import { Shadows, useTheme } from '@/theme';

import { FARE_FEATURES, ICON_LABELS } from './fareFeatures';
import { FareTag } from './fareTag';
import { FareTagView, getFareTagText } from './FareTagView';
import { getStyles } from './styles';

interface FareCardProps {
  fareType: FareType;
  fareTag: FareTag;
  /** Only shown with a `PriceTag`. */
  price: number;
  currency: string;
  isSelected: boolean;
  /** The card fills the width, instead of being part of a row. */
  isSingleCard?: boolean;
  onSelect: () => void;
}

/** Shows what a fare includes, and its price. Pressing the card chooses the fare. */
export function FareCard(props: FareCardProps) {
  const { fareType, fareTag, isSelected, isSingleCard = false, onSelect } = props;
  const { localize } = useLocalization();
  const isPremium = fareType === FareType.Corvo || fareType === FareType.Pinnar;
  // Only these two tags make the card paler. `RebookedTag` and `PurchasedAndOneFareTag` also
  // prevent pressing, but keep the full colours.
  const isGone = fareTag === FareTag.PurchasedTag || fareTag === FareTag.SoldOutTag;
  const styles = getStyles(useTheme(), isPremium, isGone);

  // A fare without an entry, such as `FareType.Mixed`, falls back to no name and no features
  // instead of failing here.
  const { name, features = [] } = FARE_FEATURES[fareType] ?? {};
  const fare = localize('fareCard.fare.title');
  const names = { fareType: name ? localize(name) : '', fare };
  // Trimmed because an empty fare name can leave a space at the edge of the title.
  const title = localize('fareCard.singleCard.title', names).trim();
  // One phrase per feature: its text, its subtext if there is one, then the meaning of the icon,
  // which could not be heard otherwise.
  const described = features.map(({ icon, text, subText }) =>
    [localize(text), subText && localize(subText), localize(ICON_LABELS[icon])]
      .filter(Boolean)
      .join(', '),
  );
  // Commas join the parts of a phrase and full stops separate phrases: "title, tag. feature, icon
  // meaning. feature, icon meaning". A tag without text is dropped, so that no comma is left
  // behind.
  const label = [[title, getFareTagText(props)].filter(Boolean).join(', '), ...described];
  return (
    <ShadowView
      shadow={Shadows.elevation4Blue}
      style={[styles.card, !isSingleCard && styles.cardInRow]}
    >
      <PressArea
        role="radio"
        aria-checked={isSelected}
        label={label.join('. ')}
        disabled={fareTag !== FareTag.PriceTag && fareTag !== FareTag.NoTag}
        onPress={onSelect}
        style={[styles.content, isSelected && styles.selected]}
      >
        <View style={styles.header}>
          <TextColumn width={80}>
            <CompactText style={styles.title}>
              {isSingleCard ? title : localize('fareCard.multiCard.title', names).trim()}
            </CompactText>
          </TextColumn>
          <FareTagView {...props} />
        </View>
        {features.map(({ icon, text, subText }) => (
          <View key={text} style={styles.feature}>
            <LineIcon
              name={icon}
              size={16}
              color={icon === 'close_thick' ? styles.cross.color : styles.text.color}
              lineHeight={styles.text.lineHeight}
              largestScale={LONG_WORD_SCALE}
            />
            <View style={styles.featureTexts}>
              <LimitedText largestScale={LONG_WORD_SCALE} style={styles.text}>
                {localize(text)}
              </LimitedText>
              {subText && <Text style={styles.subText}>{localize(subText)}</Text>}
            </View>
          </View>
        ))}
      </PressArea>
    </ShadowView>
  );
}
