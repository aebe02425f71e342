/*
 * Supplies the categories of dangerous goods that the check-in page lists, each as an icon with
 * two text keys.
 */
import type { IconName } from '@/assets';
import type { TextKey } from '@/localization';

/**
 * Holds keys and not finished texts, so the constant does not depend on the language, and the
 * screen localizes them when it renders.
 */
interface Category {
  icon: IconName;
  title: TextKey;
  description: TextKey;
}

/**
 * The order here is the order on the page. The screen uses each title as the React key, so titles
 * have to be unique.
 */
export const DANGEROUS_GOODS: readonly Category[] = [
  {
    icon: 'weapon',
    title: 'dangerousGoods.weaponTitle',
    description: 'dangerousGoods.weaponDescription',
  },
  {
    icon: 'compressed',
    title: 'dangerousGoods.compressedTitle',
    description: 'dangerousGoods.compressedDescription',
  },
  {
    icon: 'fireworks',
    title: 'dangerousGoods.fireworksTitle',
    description: 'dangerousGoods.fireworksDescription',
  },
  {
    icon: 'household',
    title: 'dangerousGoods.householdTitle',
    description: 'dangerousGoods.householdDescription',
  },
  {
    icon: 'flammable',
    title: 'dangerousGoods.flammableTitle',
    description: 'dangerousGoods.flammableDescription',
  },
  {
    icon: 'corrosive',
    title: 'dangerousGoods.corrosiveTitle',
    description: 'dangerousGoods.corrosiveDescription',
  },
  {
    icon: 'lithium',
    title: 'dangerousGoods.lithiumTitle',
    description: 'dangerousGoods.lithiumDescription',
  },
  {
    icon: 'other_dangerous',
    title: 'dangerousGoods.otherTitle',
    description: 'dangerousGoods.otherDescription',
  },
];
