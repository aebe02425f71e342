/*
 * Turns a passenger's bag counts into three text lines for `CustomizeCard`: personal item,
 * carry-on and checked bags. Only the last line depends on the customization state, which can also
 * disable the card.
 */
import { localize, useLocalization } from '@/localization';
import { CustomizationState } from '@/model/enumerations';
import type { PassengerBagCounts } from '@/model/records';

import { type CardLine, CustomizeCard } from '../CustomizeCard';

interface CustomizeBagCardProps extends PassengerBagCounts {
  onPress: () => void;
}

/** The bags of a passenger during check-in. */
export function CustomizeBagCard({ onPress, ...bags }: CustomizeBagCardProps) {
  const { localize } = useLocalization();
  // Exactly 1 counts as having a carry-on; 0 or any other number gives the `noCarryOn` text.
  const carryOn = bags.carryOnBag === 1 ? 'carryOn' : 'noCarryOn';
  return (
    <CustomizeCard
      icon="bag_filled"
      title={localize('customizeYourTrip.bagSelection.title')}
      lines={[
        { text: localize('customizeYourTrip.bagSelection.personalItem') },
        { text: localize(`customizeYourTrip.bagSelection.${carryOn}`) },
        getCheckedBagLine(bags),
      ]}
      isDisabled={bags.state === CustomizationState.Disabled}
      onPress={onPress}
    />
  );
}

/**
 * Only `Upgraded` and `BundleAvailable` give a sign and the "added" wording: 2 bags with
 * `BundleAvailable` read "2 checked bags added". Other states, including `Disabled`, get the plain
 * count.
 */
function getCheckedBagLine({ checkedBags: count, state }: PassengerBagCounts): CardLine {
  const addedText = () => localize('customizeYourTrip.bagSelection.checkInUpgraded', { count });
  if (state === CustomizationState.Upgraded) return { text: addedText(), sign: 'added' };
  if (state === CustomizationState.BundleAvailable) return { text: addedText(), sign: 'bundle' };
  // Zero has its own text, "No checked bags", instead of a count.
  const key = count === 0 ? 'noCheckIn' : 'checkIn';
  return { text: localize(`customizeYourTrip.bagSelection.${key}`, { count }) };
}
