import type { PictureName } from '@/assets';
import { localize, type TextKey } from '@/localization';
import { BagCardType } from '@/model/enumerations';

export interface BagCardTexts {
  type: BagCardType;
  /** The formatted price of one bag, or "Included". */
  feeText?: string;
  /** Shown beside `feeText`. */
  feeSubtitle?: TextKey;
  /** Shown below `feeText`. */
  feesDetails?: TextKey;
  /** Says which bundle or membership includes the bag. */
  bundleLabel?: TextKey;
}

interface BagDescription {
  picture: PictureName;
  title: TextKey;
  subLine: TextKey;
  bodyText: TextKey;
}

export const BAG_DESCRIPTIONS: Record<BagCardType, BagDescription> = {
  [BagCardType.Personal]: {
    picture: 'bag_personal_item_icon',
    title: 'baggage.card.personalItem.title',
    subLine: 'baggage.card.personalItem.subline',
    bodyText: 'baggage.card.personalItem.body',
  },
  [BagCardType.CarryOn]: {
    picture: 'bag_carryon_icon',
    title: 'baggage.card.carryOnItem.title',
    subLine: 'baggage.card.carryOnItem.subline',
    bodyText: 'baggage.card.carryOnItem.body',
  },
  [BagCardType.CheckIn]: {
    picture: 'bag_checked_icon',
    title: 'baggage.card.checkin.title',
    subLine: 'baggage.card.checkin.subline',
    bodyText: 'baggage.card.checkin.body',
  },
};

/** The label for screen readers, with each text on a line of its own. */
export function getBagCardLabel(texts: BagCardTexts): string {
  const { title, subLine, bodyText } = BAG_DESCRIPTIONS[texts.type];
  const { feeText, feeSubtitle, feesDetails, bundleLabel } = texts;
  return [
    localize('headingLevel.h3'),
    localize(title),
    localize(subLine),
    localize(bodyText),
    feeText,
    feeSubtitle && localize(feeSubtitle),
    feesDetails && localize(feesDetails),
    bundleLabel && localize(bundleLabel),
  ]
    .filter(Boolean)
    .join('\n');
}
