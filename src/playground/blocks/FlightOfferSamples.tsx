import { useState } from 'react';
import { ScrollView } from 'react-native';

import { FareType } from '@/model/enumerations';
import type { AvailableFlight } from '@/model/records';
import { useTheme } from '@/theme';
import { FareCard, FareTag, YourFareSheet } from '@/widgets/fares';
import { ChangeFlightCardView } from '@/widgets/flights';

import { Block } from '../Block';
import { sampleOffer, sampleOwnOffer } from '../sampleOffer';
import { getStyles } from '../styles';

const { lowestClassicFare, lowestReserveFare } = sampleOffer;

const OFFERS: AvailableFlight[] = [
  sampleOffer,
  sampleOwnOffer,
  {
    ...sampleOffer,
    isRebooked: true,
    isMixedFares: true,
    lowestClassicFare: { ...lowestClassicFare, isRebooked: true },
    lowestReserveFare: { ...lowestReserveFare, startingPrice: undefined },
  },
];

/** A press on a fare opens the sheet to choose it from. */
export function FlightOffers() {
  const [opened, setOpened] = useState<{ flight: AvailableFlight; isClassic: boolean }>();
  const [explained, setExplained] = useState(0);
  const viewFlightDetails = () => setExplained(explained + 1);
  const close = () => setOpened(undefined);
  return (
    <Block title={`Flights on Offer, explained: ${explained}`} look="large">
      {OFFERS.map((flight, index) => (
        <ChangeFlightCardView
          key={index}
          flight={flight}
          viewFlightDetails={viewFlightDetails}
          onFareTap={isClassic => setOpened({ flight, isClassic })}
        />
      ))}
      {opened && (
        <YourFareSheet
          flight={opened.flight}
          isBrevanClassicTapped={opened.isClassic}
          shouldChangeReturnFlight={opened.flight === sampleOffer}
          isAdditionalChargesApplicable
          onClose={close}
          onViewFlightDetails={viewFlightDetails}
          onSelectFare={close}
        />
      )}
    </Block>
  );
}

const FARES: { fareType: FareType; fareTag: FareTag }[] = [
  { fareType: FareType.Basic, fareTag: FareTag.PriceTag },
  { fareType: FareType.Standard, fareTag: FareTag.PriceTag },
  { fareType: FareType.Flexible, fareTag: FareTag.PurchasedTag },
  { fareType: FareType.Wendle, fareTag: FareTag.SoldOutTag },
  { fareType: FareType.Corvo, fareTag: FareTag.SoldOutTag },
  { fareType: FareType.Pinnar, fareTag: FareTag.NoTag },
  { fareType: FareType.ReAccommodation, fareTag: FareTag.RebookedTag },
  { fareType: FareType.Unavailable, fareTag: FareTag.PriceTag },
];

export function FareCards() {
  const [selectedType, setSelectedType] = useState(FareType.Standard);
  const renderCard = ({ fareType, fareTag }: (typeof FARES)[number], isSingleCard = false) => (
    <FareCard
      key={fareType}
      fareType={fareType}
      fareTag={fareTag}
      price={1234.4}
      currency="CAD"
      isSelected={fareType === selectedType}
      isSingleCard={isSingleCard}
      onSelect={() => setSelectedType(fareType)}
    />
  );
  return (
    <Block title="Fare Cards" look="large">
      <ScrollView horizontal contentContainerStyle={getStyles(useTheme()).row}>
        {FARES.map(fare => renderCard(fare))}
      </ScrollView>
      {renderCard({ fareType: FareType.Corvo, fareTag: FareTag.PriceTag }, true)}
    </Block>
  );
}
