/*
 * Holds the content of the fare sheet as a table of text keys, one entry for each described fare.
 * Lines are built with the line helper and refer to footnotes by their position in the footnotes
 * of the same entry. Lines and footnote lists that several fares share are constants, and the two
 * fares built on RESERVE spread it first and then add their own parts. Since a footnote number
 * only has meaning next to one particular list, a shared line may only be used with a list that
 * has the right footnote in that place.
 */
import type { TextKey } from '@/localization';
import { FareType } from '@/model/enumerations';

/**
 * Only the title and subtitle are required, and the entry for Mixed has nothing else. On a mixed
 * trip they still come from that entry, while the other parts come from the fare of the selected
 * flight.
 */
interface FareDescription {
  title: TextKey;
  subtitle: TextKey;
  /** Shown if this is the fare of the selected flight, on a trip with mixed fares. */
  flightTitle?: TextKey;
  included?: readonly FareLine[];
  forFee?: readonly FareLine[];
  /**
   * If this is set, the included items also get the comfort subtitle. An empty list would bring up
   * that subtitle too, so leave the field out when there is nothing to list.
   */
  forFlexibility?: readonly FareLine[];
  notIncluded?: readonly FareLine[];
  /** The minimum number of points that the fare earns. */
  points?: number;
  /**
   * The order matters: the first entry is footnote 1. Moving or removing an entry changes the
   * numbers after it, so the lines that refer to them have to change as well. The keys must not
   * repeat, as Footnotes uses them as React keys.
   */
  footnotes?: readonly TextKey[];
}

/**
 * One line of a section. It does not say whether the item is included, costs extra or is missing,
 * as that follows from the list it is put in.
 */
export interface FareLine {
  text: TextKey;
  /** The numbers of the footnotes, starting at 1. */
  footnotes: readonly number[];
  /** The rest of the text, after the footnote numbers. */
  rest?: TextKey;
  subtitle?: TextKey;
}

/**
 * The numbers after the text become the footnotes, so line(text, 2, 3) gives [2, 3]. Without
 * numbers the list is empty rather than undefined, so that it can be mapped without a check.
 */
const line = (text: TextKey, ...footnotes: number[]): FareLine => ({ text, footnotes });

/**
 * Basic has this same line among the items that are not included, and Corvo and Pinnar have it
 * under flexibility. The wording must therefore fit each of these sections.
 */
const ELECTRONIC_BOARDING_PASS = line('fareTypeBottomSheet.included.electronicBoardingPass');
/**
 * The 1 here and the 2 in the next line are positions in CLASSIC_FOOTNOTES. An entry with its own
 * footnotes needs its own lines.
 */
const CARRY_ON_BAG = line('fareTypeBottomSheet.included.carryOnBagPersonalItem', 1);
const CHECKED_BAG = line('fareTypeBottomSheet.included.singleCheckedBag', 2);
/**
 * Has no footnote, so it fits any list. Wendle builds its own line from the same text, because it
 * adds footnote 3.
 */
const ALL_FEES_WAIVED = line('fareTypeBottomSheet.included.allFeesWaived');
const FULL_REFUND = line('fareTypeBottomSheet.included.fullRefund');
const REFUND = line('fareTypeBottomSheet.notIncluded.refund');

/**
 * Basic uses this array itself, while Standard copies the lines into a longer one. Changing the
 * array in place would therefore change the Basic fare.
 */
const SEATS_AND_BAGS_FOR_FEE = [
  line('fareTypeBottomSheet.forFee.seatChoice'),
  line('fareTypeBottomSheet.forFee.checkedBags', 2),
];

/**
 * Shared by Basic, Standard, Flexible and Wendle. Each of them shows all five footnotes, even
 * those that none of its lines mention: Basic only refers to 1 and 2. The numbers do not carry
 * over to other lists. The footnote on Amplo seats is number 5 here, but number 3 in the entry for
 * ReAccommodation.
 */
const CLASSIC_FOOTNOTES: readonly TextKey[] = [
  'fareTypeBottomSheet.footnote.personalItem',
  'fareTypeBottomSheet.footnote.checkedBag',
  'fareTypeBottomSheet.footnote.changeFees',
  'fareTypeBottomSheet.footnote.feesWaived',
  'fareTypeBottomSheet.footnote.amploSeats',
];

/** What both BrevanReserve fares have in common. */
const RESERVE = {
  included: [
    {
      ...line('fareTypeBottomSheet.included.reserveSeat'),
      subtitle: 'fareTypeBottomSheet.included.upfrontSeat',
    },
    line('fareTypeBottomSheet.included.dedicatedCheckinBoardingSecurity', 1),
    line('fareTypeBottomSheet.included.carryOnPersonalItem', 2),
    line('fareTypeBottomSheet.included.twoCheckedBags', 2, 3),
    {
      ...line('fareTypeBottomSheet.included.meals.first', 4),
      rest: 'fareTypeBottomSheet.included.meals.last',
    },
  ],
  footnotes: [
    'fareTypeBottomSheet.footnote.dedicatedSecurity',
    'fareTypeBottomSheet.footnote.personalItemCheckedBag',
    'fareTypeBottomSheet.footnote.specialEquipment',
    'fareTypeBottomSheet.footnote.mealsAvailability',
  ],
} satisfies Partial<FareDescription>;

/** Fares that are missing here have no description. */
export const FARE_DESCRIPTIONS: Partial<Record<FareType, FareDescription>> = {
  [FareType.Basic]: {
    title: 'fareTypeBottomSheet.basic.title',
    subtitle: 'fareTypeBottomSheet.basic.subtitle',
    included: [
      line('fareTypeBottomSheet.included.boardingPass'),
      line('fareTypeBottomSheet.included.personalItem', 1),
    ],
    forFee: SEATS_AND_BAGS_FOR_FEE,
    notIncluded: [
      line('fareTypeBottomSheet.notIncluded.carryOnBag'),
      ELECTRONIC_BOARDING_PASS,
      line('fareTypeBottomSheet.notIncluded.changesAndRefunds'),
    ],
    points: 136,
    footnotes: CLASSIC_FOOTNOTES,
  },
  [FareType.Standard]: {
    title: 'fareTypeBottomSheet.standard.title',
    subtitle: 'fareTypeBottomSheet.standard.subtitle',
    included: [ELECTRONIC_BOARDING_PASS, CARRY_ON_BAG],
    forFee: [
      ...SEATS_AND_BAGS_FOR_FEE,
      line('fareTypeBottomSheet.forFee.advanceChanges', 3),
      line('fareTypeBottomSheet.forFee.sameDayChanges.standard', 3),
    ],
    notIncluded: [REFUND],
    points: 440,
    footnotes: CLASSIC_FOOTNOTES,
  },
  [FareType.Flexible]: {
    title: 'fareTypeBottomSheet.flexible.title',
    subtitle: 'fareTypeBottomSheet.flexible.subtitle',
    included: [
      ELECTRONIC_BOARDING_PASS,
      CARRY_ON_BAG,
      line('fareTypeBottomSheet.included.eightRowPlusSeat'),
      CHECKED_BAG,
      line('fareTypeBottomSheet.included.advanceFeesWaived'),
    ],
    forFee: [
      line('fareTypeBottomSheet.forFee.upgradeSeat'),
      line('fareTypeBottomSheet.forFee.sameDayChanges.flexible', 4),
    ],
    notIncluded: [REFUND],
    points: 680,
    footnotes: CLASSIC_FOOTNOTES,
  },
  [FareType.Wendle]: {
    title: 'fareTypeBottomSheet.wendle.title',
    subtitle: 'fareTypeBottomSheet.wendle.subtitle',
    included: [
      ELECTRONIC_BOARDING_PASS,
      CARRY_ON_BAG,
      CHECKED_BAG,
      line('fareTypeBottomSheet.included.amploSeat', 5),
      line('fareTypeBottomSheet.included.allFeesWaived', 3),
      FULL_REFUND,
    ],
    points: 3205,
    footnotes: CLASSIC_FOOTNOTES,
  },
  [FareType.ReAccommodation]: {
    title: 'fareTypeBottomSheet.reacommodation.title',
    subtitle: 'fareTypeBottomSheet.reacommodation.subtitle',
    flightTitle: 'fareTypeBottomSheet.mixed.reaccommodation.title',
    included: [
      line('fareTypeBottomSheet.included.amploSeat', 3),
      line('fareTypeBottomSheet.included.carryOnPersonalItem', 1),
      line('fareTypeBottomSheet.included.twoCheckedBags', 2),
      ALL_FEES_WAIVED,
      line('fareTypeBottomSheet.included.dedicatedCheckinBoarding'),
      ELECTRONIC_BOARDING_PASS,
      line('fareTypeBottomSheet.included.snacksBeerWine'),
    ],
    notIncluded: [line('fareTypeBottomSheet.notIncluded.mealPremiumWineLiquor')],
    footnotes: [
      'fareTypeBottomSheet.footnote.personalItem',
      'fareTypeBottomSheet.footnote.checkedBag',
      'fareTypeBottomSheet.footnote.amploSeats',
    ],
  },
  [FareType.Corvo]: {
    ...RESERVE,
    title: 'fareTypeBottomSheet.corvo.title',
    subtitle: 'fareTypeBottomSheet.corvo.subtitle',
    flightTitle: 'fareTypeBottomSheet.mixed.corvo.title',
    forFlexibility: [ELECTRONIC_BOARDING_PASS, ALL_FEES_WAIVED],
    notIncluded: [REFUND],
    points: 4605,
  },
  [FareType.Pinnar]: {
    ...RESERVE,
    title: 'fareTypeBottomSheet.pinnar.title',
    subtitle: 'fareTypeBottomSheet.pinnar.subtitle',
    flightTitle: 'fareTypeBottomSheet.mixed.pinnar.title',
    forFlexibility: [ELECTRONIC_BOARDING_PASS, ALL_FEES_WAIVED, FULL_REFUND],
    points: 4705,
  },
  [FareType.Mixed]: {
    title: 'fareTypeBottomSheet.mixed.title',
    subtitle: 'fareTypeBottomSheet.mixed.subtitle',
  },
};

/**
 * Only checks that the key exists, so Mixed counts as described although it has no lines of its
 * own. Leave an undescribed fare out of the table instead of setting it to undefined: this would
 * then return true, but the sheet would stay hidden.
 */
export const hasFareDescription = (fareType: FareType): boolean => fareType in FARE_DESCRIPTIONS;
