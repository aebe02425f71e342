/*
 * Maps a bundle type to the key of a text, which the caller localizes. Types without their own
 * case, such as BundleType.None, get the basic text.
 */
import type { TextKey } from '@/localization';
import { BundleType } from '@/model/enumerations';

/** Says which bundle includes the passenger's bag. */
export function getTooltipMessage(bundleType: BundleType): TextKey {
  switch (bundleType) {
    case BundleType.StarterBindle:
      return 'carryOnBaggage.popup.label.starterbindle';
    case BundleType.PlusBindle:
      return 'carryOnBaggage.popup.label.plusbindle';
    default:
      return 'carryOnBaggage.popup.label.basic';
  }
}
