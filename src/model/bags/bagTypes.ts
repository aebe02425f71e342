import { BagTypeEnum, SpecialBagCodes } from '../enumerations/extras';
import type { AncillarySelection, PassengerSegmentBagsState } from '../records/passengerBags';

const SPECIAL_BAGS: Readonly<Record<string, BagTypeEnum>> = {
  [SpecialBagCodes.Bike]: BagTypeEnum.Bike,
  [SpecialBagCodes.Weapon]: BagTypeEnum.Firearms,
};

/**
 * Counts the checked bags of each kind. A bicycle or a firearm has an SSR of its own, but is also one of the numbered bags. So the
 * SSRs of a bicycle, a first bag and a second bag stand for two bags, not three.
 */
export function countBagTypes(
  bags: readonly AncillarySelection[],
): PassengerSegmentBagsState['displayBagTypes'] {
  const types = bags.flatMap(({ code }) => SPECIAL_BAGS[code] ?? []);
  const inOrder = [...bags].sort((one, other) => one.code.localeCompare(other.code));
  for (const { code, note } of inOrder) {
    if (Number(code[0]) > types.length) types.push(parseBagType(note));
  }
  const counts: Partial<Record<BagTypeEnum, number>> = {};
  for (const type of types) counts[type] = (counts[type] ?? 0) + 1;
  return counts;
}

function parseBagType(note = ''): BagTypeEnum {
  const text = note.toUpperCase();
  if (text.includes('GOLF')) return BagTypeEnum.Golf;
  if (text.includes('HOCKEY')) return BagTypeEnum.Hockey;
  if (text.includes('SKI')) return BagTypeEnum.Ski;
  return BagTypeEnum.Standard;
}
