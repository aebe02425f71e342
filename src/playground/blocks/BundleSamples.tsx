/*
 * Shows bundle cards in two ways: one card with fixed passengers, and a list of two that responds
 * to presses. In the list, a card reports the code of the selected bundle, the block stores it,
 * and the next render derives the passenger's flags on both cards from it. That single stored code
 * is what limits the passenger to one bundle at a time.
 */
import { useState } from 'react';

import { AmountCurrencyVariant } from '@/model/amounts';
import { BundleItemIconType, BundleType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import type { BundleOffer } from '@/model/records';
import { BundleCard, BundleLink, BundleSelectionSheet } from '@/widgets/bundles';

import { Block } from '../Block';
import { PlaygroundModal } from '../playgroundModal';
import { openModal } from '../usePlaygroundScreen';

const { Bag, Refresh, Seat, Ticket } = BundleItemIconType;

/**
 * Descriptions carry markup: a line break tag and a link here, bold text in the bag below, and a
 * dashed list in the second bundle.
 */
const SEAT = {
  iconType: Seat,
  name: 'Seat of your choice',
  description: 'Choose it when you check in.<br>See our [seats](https://brevan.test/seats).',
};
const CHECKED_BAG = {
  iconType: Bag,
  name: 'First checked bag',
  description: 'Up to **23 kg** (50 lb).',
};
/**
 * Lacks the selected and disabled flags, because they depend on the chosen bundle and are added
 * during rendering.
 */
const FAY = { key: 'fay', name: 'Fay M. Reed', purchased: false };
const MAXIMILIANA = {
  key: 'maximiliana',
  name: 'Maximiliana-Alexandrina Featherstonehaugh',
  purchased: true,
  selected: false,
  disabled: false,
};

/**
 * Codes must be unique, as they serve both as React keys and as the stored choice. Base and tax
 * together stay below the unbundled price: 1000 + 4.6 = 1004.6 against 1078, and 60 + 4 = 64
 * against 64.5.
 */
const BUNDLES: BundleOffer[] = [
  {
    code: 'SB03',
    type: BundleType.StarterBindle,
    baseAmount: 1000,
    taxAmount: 4.6,
    unbundledPrice: 1078,
    items: [SEAT, CHECKED_BAG],
    passengers: [],
  },
  {
    code: 'SB05',
    type: BundleType.PlusBindle,
    baseAmount: 60,
    taxAmount: 4,
    unbundledPrice: 64.5,
    items: [
      SEAT,
      CHECKED_BAG,
      { iconType: Ticket, name: 'Boarding pass in the app', description: 'No need to print it.' },
      { iconType: Refresh, name: 'One free change', description: '- Until a day before\n- Once' },
    ],
    passengers: [],
  },
];

/**
 * Neutral flags that each passenger of the single card spreads first, so that an entry names only
 * the flag in which it differs.
 */
const PASSENGER = { purchased: false, disabled: false, selected: false };

/**
 * The passenger callbacks do nothing, so the flags stay as written. The tooltip opens a playground
 * modal instead of a sheet held by the block.
 */
export const SingleBundle = () => (
  <Block>
    <BundleCard
      code="SB03"
      type={BundleType.StarterBindle}
      currencyCode={AmountCurrencyVariant.CAD}
      unbundledPrice={1078}
      baseAmount={1000}
      taxAmount={4.6}
      passengers={[
        { ...PASSENGER, key: '1', name: 'Passenger 1' },
        { ...PASSENGER, key: '2', name: 'Passenger 2 Purchased', purchased: true },
        { ...PASSENGER, key: '3', name: 'Passenger 3 Disabled', disabled: true },
        { ...PASSENGER, key: '4', name: 'Passenger 4' },
      ]}
      items={[
        { name: '1st Checked Bag', description: 'Description #1', iconType: Bag },
        { name: 'BrevanClassic Amplo Seat', description: 'Description #2', iconType: Seat },
        { name: 'eBoarding pass', description: 'Description #3', iconType: Ticket },
        { name: 'Free same day change', description: 'Description #4', iconType: Refresh },
      ]}
      onTooltipPress={() => openModal(PlaygroundModal.Example)}
      onPassengerSelect={noop}
      onPassengerUnselect={noop}
      onPassengerDisabled={noop}
      onPassengerPurchased={noop}
    />
  </Block>
);

/**
 * The passengers prop must follow the spread of the bundle, whose own empty list would otherwise
 * replace it.
 */
export function Bundles() {
  // Undefined means no choice. Once SB03 is chosen, Fay is selected on that card and disabled on
  // SB05; unselecting clears the code and frees both cards. The passenger key is ignored, because
  // the choice is kept for Fay alone.
  const [chosenCode, setChosenCode] = useState<string>();
  // Holds the bundle whose sheet is open, or undefined for none. The sheet receives the setter
  // itself and so can switch to another bundle without closing.
  const [openedBundle, setOpenedBundle] = useState<BundleOffer>();
  const [explained, setExplained] = useState(0);
  // Presses on disabled and on purchased passengers share this counter, which the title shows.
  const explain = () => setExplained(explained + 1);
  return (
    <Block title={`Bundles, explained: ${explained}`}>
      <BundleLink price={34} currencyCode={AmountCurrencyVariant.CAD} onPress={noop} />
      {BUNDLES.map(bundle => (
        <BundleCard
          key={bundle.code}
          {...bundle}
          passengers={[
            {
              ...FAY,
              selected: chosenCode === bundle.code,
              disabled: chosenCode !== undefined && chosenCode !== bundle.code,
            },
            MAXIMILIANA,
          ]}
          currencyCode={AmountCurrencyVariant.CAD}
          onTooltipPress={() => setOpenedBundle(bundle)}
          onPassengerSelect={(_passengerKey, code) => setChosenCode(code)}
          onPassengerUnselect={() => setChosenCode(undefined)}
          onPassengerDisabled={explain}
          onPassengerPurchased={explain}
        />
      ))}
      {openedBundle && (
        <BundleSelectionSheet
          bundles={BUNDLES}
          currentBundle={openedBundle}
          setCurrentBundle={setOpenedBundle}
          onDismiss={() => setOpenedBundle(undefined)}
        />
      )}
    </Block>
  );
}
