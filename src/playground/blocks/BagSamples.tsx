/*
 * Holds three gallery blocks for baggage: cards with a details dialog, rows that count bags for
 * each passenger, and carry-on checkboxes. Each block keeps its own state, passes it down as props
 * and takes changes back through callbacks. The rows and the checkboxes share the sample
 * passengers, one of whom has a very long name.
 */
import { useState } from 'react';

import { Button } from '@/components';
import { BagCardType, BagTypeEnum, BundleType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import {
  BagCard,
  BaggageDetailsModal,
  PassengerBaggageCheckbox,
  PassengerBaggageRow,
} from '@/widgets/bags';

import { Block } from '../Block';

/**
 * Two entries in the dialog's passenger list are both named Fay R., so a name can't serve to tell
 * entries apart.
 */
export function BagCards() {
  // The dialog is mounted only while this is true, so each opening starts with fresh state inside
  // it.
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);
  return (
    <Block title="Bag Cards">
      <BagCard type={BagCardType.Personal} />
      <BagCard type={BagCardType.CarryOn} bundleLabel="baggage.card.bundle.included.text.kaddo" />
      <BagCard
        type={BagCardType.CarryOn}
        feeText="$1,234.50"
        feesDetails="baggage.card.bundle.carryOnItem.feesdetails.text"
        onSelect={noop}
      />
      <BagCard
        type={BagCardType.CheckIn}
        feeText="$42"
        feeSubtitle="baggage.card.bundle.checkin.feesdetails.text"
        onSelect={noop}
      />
      <Button text="Baggage Details" onPress={() => setAreDetailsOpen(true)} />
      {areDetailsOpen && (
        <BaggageDetailsModal
          routeText="Toronto-Pearson - Vancouver"
          passengerBagList={[
            { name: 'Fay R.', carryonBagCount: 1, checkinBagCount: 2 },
            { name: 'Fay R.', carryonBagCount: 0, checkinBagCount: 0 },
            { name: 'Leo R.', carryonBagCount: 1, checkinBagCount: 1 },
            { name: 'Maximiliana-Alexandrina F.', carryonBagCount: 0, checkinBagCount: 3 },
          ]}
          onPress={() => setAreDetailsOpen(false)}
        />
      )}
    </Block>
  );
}

const FAY = { firstName: 'Fay', lastName: 'Reed' };
const MAXIMILIANA = { firstName: 'Maximiliana-Alexandrina', lastName: 'Featherstonehaugh' };
const NO_BUNDLE = { isStarterBundlePurchased: false, isPlusBundlePurchased: false };
/**
 * Defined outside the component, so each render passes the same object and a comparison by
 * reference sees no change.
 */
const NO_BAGS = {};
const SPORTS_BAGS = { [BagTypeEnum.Standard]: 1, [BagTypeEnum.Golf]: 2, [BagTypeEnum.Ski]: 1 };

export function PassengerBags() {
  // One count for each passenger by position, Fay first. The start values equal the
  // initialBaggageCount of the two rows, so current and initial counts agree at first.
  const [counts, setCounts] = useState([0, 1]);
  // The array type doesn't promise two elements, hence the defaults. Both places are filled in
  // practice, because each row's handler writes its new count together with the other row's
  // present one.
  const [fayCount = 0, maximilianaCount = 0] = counts;
  return (
    <Block title="Passenger Baggage Rows">
      <PassengerBaggageRow
        {...FAY}
        {...NO_BUNDLE}
        initialBaggageCount={0}
        currentBaggageCount={fayCount}
        maximumBaggageCount={3}
        purchasedBagTypes={NO_BAGS}
        onValueChange={count => setCounts([count, maximilianaCount])}
      />
      <PassengerBaggageRow
        {...MAXIMILIANA}
        initialBaggageCount={1}
        currentBaggageCount={maximilianaCount}
        maximumBaggageCount={2}
        purchasedBagTypes={SPORTS_BAGS}
        isStarterBundlePurchased
        isPlusBundlePurchased={false}
        onValueChange={count => setCounts([fayCount, count])}
      />
    </Block>
  );
}

/**
 * The first two checkboxes show the same flag, so a change to one appears in both. The third
 * ignores it, since its own false comes after the spread.
 */
export function CarryOnCheckboxes() {
  const [hasBag, setHasBag] = useState(false);
  const [explained, setExplained] = useState(0);
  // Spread first in each checkbox, so props written later, such as the second one's bundleType,
  // replace these.
  const common = {
    isBagPurchased: hasBag,
    bundleType: BundleType.None,
    onSelectionChange: setHasBag,
    // The count appears in the block title, which gives a press on the tooltip a visible effect.
    onTooltipPress: () => setExplained(explained + 1),
  };
  return (
    <Block title={`Passenger Baggage Checkboxes, explained: ${explained}`} look="white">
      <PassengerBaggageCheckbox {...common} {...FAY} passengerKey="fay" />
      <PassengerBaggageCheckbox
        {...common}
        {...MAXIMILIANA}
        passengerKey="maximiliana"
        bundleType={BundleType.PlusBindle}
      />
      <PassengerBaggageCheckbox
        {...common}
        firstName="Leo"
        lastName="Reed"
        passengerKey="leo"
        isBagPurchased={false}
        disabled
      />
    </Block>
  );
}
