/*
 * Shows flights on offer and the sheet for choosing a fare. Tapping a fare stores the flight
 * together with the tapped fare class, which mounts the sheet. Closing it and selecting a fare
 * both clear that state. Requests for flight details, from cards and sheet alike, are counted in
 * the block title.
 */
import { useState } from 'react';

import type { AvailableFlight } from '@/model/records';
import { YourFareSheet } from '@/widgets/fares';
import { ChangeFlightCardView } from '@/widgets/flights';

import { Block } from '../Block';
import { sampleOffer, sampleOwnOffer } from '../sampleOffer';

const { lowestClassicFare, lowestReserveFare } = sampleOffer;

/**
 * The last offer is a copy with its own fares. Its reserve fare has an explicitly undefined price,
 * which overrides the one from the spread.
 */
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

/** Pressing a fare opens the sheet in which it can be chosen. */
export function FlightOffers() {
  // Flight and fare class share one state, so the sheet can't get one without the other.
  // `shouldChangeReturnFlight` compares by identity: it is true for the first offer, but false for
  // the last, which is a copy of it.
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
