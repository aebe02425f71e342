/*
 * Holds the content of the fare cards as data: for each fare type a name and an ordered list of
 * features, all as text keys. The icon of a feature carries its meaning, namely included,
 * available for a fee or not included, and three small helpers set it so that the table reads as
 * plain statements. `FareCard` looks up the fare, translates the keys and adds the matching entry
 * of `ICON_LABELS` to what is read out.
 */
import type { IconName } from '@/assets';
import type { TextKey } from '@/localization';
import { FareType } from '@/model/enumerations';

/**
 * `FareCard` uses `text` as the React key of the feature, so it must not occur twice within one
 * fare.
 */
interface FareFeature {
  icon: FeatureIcon;
  text: TextKey;
  subText?: TextKey;
}

/**
 * `Extract` keeps only names that are also in `IconName`. Since `ICON_LABELS` is a `Record` of
 * this type, adding an icon here does not compile until it has a label as well.
 */
type FeatureIcon = Extract<IconName, 'checkmark' | 'dollar' | 'close_thick'>;

/** Read out instead of the icons. */
export const ICON_LABELS: Record<FeatureIcon, TextKey> = {
  checkmark: 'fareCard.accessibility.checkmarkIcon.label',
  dollar: 'fareCard.accessibility.dollarIcon.label',
  close_thick: 'fareCard.accessibility.closeIcon.label',
};

/**
 * Only this helper takes a subtext. When it is left out, `subText` is undefined, and the card
 * shows and reads out just the text.
 */
const included = (text: TextKey, subText?: TextKey): FareFeature => ({
  icon: 'checkmark',
  text,
  subText,
});
const forFee = (text: TextKey): FareFeature => ({ icon: 'dollar', text });
/**
 * `FareCard` compares the icon with `close_thick` to colour it as a cross, so a different icon
 * here needs a change there too.
 */
const notIncluded = (text: TextKey): FareFeature => ({ icon: 'close_thick', text });

/** Fares that are missing here are shown without a name and features. */
export const FARE_FEATURES: Partial<
  Record<FareType, { name: TextKey; features: readonly FareFeature[] }>
> = {
  [FareType.Basic]: {
    name: 'fareCard.basic.title',
    features: [
      forFee('fareCard.basic.featureItem1'),
      notIncluded('fareCard.basic.featureItem2'),
      forFee('fareCard.basic.featureItem3'),
      notIncluded('fareCard.basic.featureItem4'),
    ],
  },
  [FareType.Standard]: {
    name: 'fareCard.standard.title',
    features: [
      forFee('fareCard.standard.featureItem1'),
      included('fareCard.standard.featureItem2'),
      forFee('fareCard.standard.featureItem3'),
      forFee('fareCard.standard.featureItem4'),
      forFee('fareCard.standard.featureItem5'),
    ],
  },
  [FareType.Flexible]: {
    name: 'fareCard.flexible.title',
    features: [
      included('fareCard.flexible.featureItem1'),
      included('fareCard.flexible.featureItem2'),
      included('fareCard.flexible.featureItem3'),
      included('fareCard.flexible.featureItem4'),
      forFee('fareCard.flexible.featureItem5'),
    ],
  },
  [FareType.Wendle]: {
    name: 'fareCard.wendle.title',
    features: [
      included('fareCard.wendle.featureItem1'),
      included('fareCard.wendle.featureItem2'),
      included('fareCard.wendle.featureItem3'),
      included('fareCard.wendle.featureItem4'),
      included('fareCard.wendle.featureItem5'),
    ],
  },
  [FareType.Corvo]: {
    name: 'fareCard.corvo.title',
    features: [
      included('fareCard.corvo.featureItem1', 'fareCard.corvo.featureItem1.subText'),
      included('fareCard.corvo.featureItem2'),
      included('fareCard.corvo.featureItem3'),
      included('fareCard.corvo.featureItem4'),
      included('fareCard.corvo.featureItem5'),
      notIncluded('fareCard.corvo.featureItem6'),
    ],
  },
  [FareType.Pinnar]: {
    name: 'fareCard.pinnar.title',
    features: [
      included('fareCard.pinnar.featureItem1', 'fareCard.pinnar.featureItem1.subText'),
      included('fareCard.pinnar.featureItem2'),
      included('fareCard.pinnar.featureItem3'),
      included('fareCard.pinnar.featureItem4'),
      included('fareCard.pinnar.featureItem5'),
      included('fareCard.pinnar.featureItem6'),
    ],
  },
  [FareType.ReAccommodation]: {
    name: 'fareCard.reAccommodation.title',
    features: [
      included('fareCard.reAccommodation.featureItem1'),
      included('fareCard.reAccommodation.featureItem2'),
      included('fareCard.reAccommodation.featureItem3'),
      included('fareCard.reAccommodation.featureItem4'),
      notIncluded('fareCard.reAccommodation.featureItem5'),
    ],
  },
};
