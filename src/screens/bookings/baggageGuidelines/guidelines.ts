/*
 * Holds the content of the baggage page as data: for each kind of bag, its tab, its rules and its
 * links. The entries contain text keys and picture names, not finished texts, so the page
 * translates them when it renders. The order of the exported list is the order of the tabs, and
 * its first entry is the one shown at the start.
 */
import type { PictureName } from '@/assets';
import type { TextKey } from '@/localization';
import { BrowserLink } from '@/model/limits';

/**
 * All that the page needs for one kind of bag.
 */
export interface Guidelines {
  /**
   * The selected state has a picture and a label of its own. `text` is visible, while the labels
   * are for screen readers.
   */
  tab: {
    text: TextKey;
    label: TextKey;
    selectedLabel: TextKey;
    picture: PictureName;
    selectedPicture: PictureName;
  };
  /**
   * Also the key of the tab in the list, so two kinds of bags can't share a title.
   */
  title: TextKey;
  examples: TextKey;
  picture: PictureName;
  /**
   * Shown in this order. The title is a rule's key, so it may occur once per bag; different bags
   * can share one, as they do with the size.
   */
  rules: readonly Rule[];
  /**
   * Empty if there is nothing to link to, in which case no heading appears either.
   */
  furtherPages: readonly FurtherPages[];
}

/**
 * A heading with one paragraph below it.
 */
interface Rule {
  title: TextKey;
  text: TextKey;
  /** Read out instead of `text`, with the units written out. */
  spokenText?: TextKey;
}

/**
 * A subject with links to pages in the browser. The page joins the links into one sentence, so
 * their texts have to fit into it.
 */
interface FurtherPages {
  title: TextKey;
  pages: readonly { text: TextKey; link: BrowserLink }[];
}

/**
 * The title is the same text as on the tab, unlike for the other two bags. The fare rule has no
 * measurements to spell out, so it goes without `spokenText`.
 */
const PERSONAL_ITEM: Guidelines = {
  tab: {
    text: 'baggageGuidelines.personal.item.label',
    label: 'baggageGuidelines.personal.item.accessibility.label',
    selectedLabel: 'baggageGuidelines.personal.item.accessibility.label.selected',
    picture: 'personal_circle_default_icon',
    selectedPicture: 'personal_circle_selected_icon',
  },
  title: 'baggageGuidelines.personal.item.label',
  examples: 'baggageGuidelines.personal.items.list',
  picture: 'bag_personal_item_icon',
  rules: [
    {
      title: 'baggageGuidelines.subTitle.size',
      text: 'baggageGuidelines.personal.items.size',
      spokenText: 'baggageGuidelines.personal.items.sizeAccessibilityLabel',
    },
    {
      title: 'baggageGuidelines.subTitle.fare',
      text: 'baggageGuidelines.personal.items.fare',
    },
  ],
  furtherPages: [],
};

/**
 * Has the same two rules as the personal item, size and fare, under the same headings but with
 * texts of its own.
 */
const CARRY_ON_BAG: Guidelines = {
  tab: {
    text: 'baggageGuidelines.carryOnBag.button.label',
    label: 'baggageGuidelines.carryOnBag.button.accessibility.label',
    selectedLabel: 'baggageGuidelines.carryOnBag.button.accessibility.label.selected',
    picture: 'carryon_circle_default_icon',
    selectedPicture: 'carryon_circle_selected_icon',
  },
  title: 'baggageGuidelines.carryOnBag.subTitle',
  examples: 'baggageGuidelines.carryOnBag.items.list',
  picture: 'bag_carryon_icon',
  rules: [
    {
      title: 'baggageGuidelines.subTitle.size',
      text: 'baggageGuidelines.carryOnBag.items.size',
      spokenText: 'baggageGuidelines.carryOnBag.items.sizeAccessibilityLabel',
    },
    {
      title: 'baggageGuidelines.subTitle.fare',
      text: 'baggageGuidelines.carryOnBag.items.fare',
    },
  ],
  furtherPages: [],
};

/**
 * The only bag with weight rules and further pages, and without a fare rule. All three rules have
 * a spoken version. The first subject has two links, which the page connects with a text in
 * between; the fees have one.
 */
const CHECKED_BAG: Guidelines = {
  tab: {
    text: 'baggageGuidelines.checkedBag.button.label',
    label: 'baggageGuidelines.checkedBag.button.accessibility.label',
    selectedLabel: 'baggageGuidelines.checkedBag.button.accessibility.label.selected',
    picture: 'checked_bag_circle_default_icon',
    selectedPicture: 'checked_bag_circle_selected_icon',
  },
  title: 'baggageGuidelines.checkedBag.subTitle',
  examples: 'baggageGuidelines.checkedBag.items.list',
  picture: 'bag_checked_icon',
  rules: [
    {
      title: 'baggageGuidelines.subTitle.size',
      text: 'baggageGuidelines.checkedBag.items.size',
      spokenText: 'baggageGuidelines.checkedBag.items.sizeAccessibilityLabel',
    },
    {
      title: 'baggageGuidelines.checkedBag.subTitle.weight',
      text: 'baggageGuidelines.checkedBag.items.weight',
      spokenText: 'baggageGuidelines.checkedBag.items.weightAccessibilityLabel',
    },
    {
      title: 'baggageGuidelines.checkedBag.subTitle.overWeight',
      text: 'baggageGuidelines.checkedBag.items.overWeight',
      spokenText: 'baggageGuidelines.checkedBag.items.overWeightAccessibilityLabel',
    },
  ],
  furtherPages: [
    {
      title: 'baggageGuidelines.checkedBag.subTitle.otherType',
      pages: [
        {
          text: 'baggageGuidelines.checkedBag.otherType.spcialItems.label',
          link: BrowserLink.BaggageSpcialItems,
        },
        {
          text: 'baggageGuidelines.checkedBag.otherType.sportingEquipment.label',
          link: BrowserLink.BaggageSportingEquipment,
        },
      ],
    },
    {
      title: 'baggageGuidelines.checkedBag.subTitle.checkedBagFees',
      pages: [
        {
          text: 'baggageGuidelines.checkedBag.items.checkedBagFees.label',
          link: BrowserLink.BaggageOptionalServicesFees,
        },
      ],
    },
  ],
};

/** One for each tab. */
export const BAGGAGE_GUIDELINES = [PERSONAL_ITEM, CARRY_ON_BAG, CHECKED_BAG] as const;
