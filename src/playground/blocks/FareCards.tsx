/*
 * Shows fare cards one by one and in horizontal lists. A single card toggles its own selection,
 * while a list stores the index of one selected card. The classic list is generated by combining
 * prices with tags, and the reserve list is written out by hand.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { FareType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { useTheme } from '@/theme';
import { FareCard, FareTag } from '@/widgets/fares';

import { Block } from '../Block';
import { getStyles } from '../styles';

const { PriceTag, SoldOutTag, PurchasedTag, RebookedTag, NoTag } = FareTag;
const { Basic, Standard, Flexible, Wendle, Corvo, Pinnar, ReAccommodation } = FareType;

/**
 * The fare lists are declared further down, which works because they are read on rendering, after
 * the module has been evaluated. The preselected sample has no tag and a fixed selection, so
 * pressing it changes nothing here.
 */
export const FareCards = () => (
  <>
    <SingleFare title="Single Brevan Classic Fare" fareType={Basic} price={89} />
    <SingleFare title="Single Brevan Reserve Fare" fareType={Corvo} price={129} />
    <SingleFare title="Single Re-Accomodation Fare" fareType={ReAccommodation} price={0} />
    <Block title="Basic Fare Single Preselected">
      <FareCard
        isSingleCard
        fareType={Basic}
        fareTag={NoTag}
        price={0}
        currency="CAD"
        isSelected={false}
        onSelect={noop}
      />
    </Block>
    <FareList title="List of Brevan Classic Fares" fares={CLASSIC_FARES} />
    <FareList title="List of Brevan Reserve Fares" fares={RESERVE_FARES} />
  </>
);

interface SingleFareProps {
  title: string;
  fareType: FareType;
  price: number;
}

/**
 * Everything but the title is passed on to the card, so a new prop of `SingleFareProps` reaches
 * `FareCard` without a change here.
 */
function SingleFare({ title, ...fare }: SingleFareProps) {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <Block title={title}>
      <FareCard
        {...fare}
        isSingleCard
        fareTag={PriceTag}
        currency="CAD"
        isSelected={isSelected}
        onSelect={() => setIsSelected(!isSelected)}
      />
    </Block>
  );
}

type Fare = [fareType: FareType, fareTag: FareTag, price: number];

/**
 * `as const` keeps each entry a pair of fare type and price. Without it, both elements would have
 * the union type, and the mapping to `Fare` would not compile.
 */
const CLASSIC_PRICES = [
  [Basic, 29],
  [Standard, 49],
  [Flexible, 79],
  [Wendle, 89],
] as const;

/**
 * Four fare types times four tags make 16 cards, grouped by fare type. Index 5, for example, is
 * `Standard` with `SoldOutTag` at 49.
 */
const CLASSIC_FARES = CLASSIC_PRICES.flatMap(([fareType, price]) =>
  [PriceTag, SoldOutTag, PurchasedTag, NoTag].map((fareTag): Fare => [fareType, fareTag, price]),
);
const RESERVE_FARES: Fare[] = [
  [Corvo, PriceTag, 149],
  [Corvo, SoldOutTag, 149],
  [Corvo, PurchasedTag, 189],
  [Pinnar, PriceTag, 189],
  [Pinnar, SoldOutTag, 189],
  [Pinnar, PurchasedTag, 189],
  [ReAccommodation, RebookedTag, 0],
];

/**
 * The first card starts out selected. Selecting another replaces the index, so exactly one card is
 * selected, whatever its tag. The index is also the key, which is fine as long as the lists are
 * constant.
 */
function FareList({ title, fares }: { title: string; fares: readonly Fare[] }) {
  const [selected, setSelected] = useState(0);
  return (
    <Block title={title}>
      <ScrollView horizontal contentContainerStyle={getStyles(useTheme()).fares}>
        {fares.map(([fareType, fareTag, price], index) => (
          <FareCard
            key={index}
            fareType={fareType}
            fareTag={fareTag}
            price={price}
            currency="CAD"
            isSelected={index === selected}
            onSelect={() => setSelected(index)}
          />
        ))}
      </ScrollView>
    </Block>
  );
}
