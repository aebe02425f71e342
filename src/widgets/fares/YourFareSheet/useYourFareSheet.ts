import { useState } from 'react';

import type { TextKey } from '@/localization';
import { BrevanProductClasses } from '@/model/codes';
import type { AvailableFlight, ChangeFlightFare } from '@/model/records';

/** The chosen fare of each category. */
export type ChosenFares = Partial<Record<'classic' | 'reserve', ChangeFlightFare>>;

/** What the sheet shows. With this, it can be opened again as it was. */
export interface FaresInSheet {
  isClassic: boolean;
  chosenFares?: ChosenFares;
}

/** Holds which fares of a flight are shown, and which one is selected. */
export function useYourFareSheet(flight: AvailableFlight, opened: FaresInSheet) {
  const [isClassic, setIsClassic] = useState(opened.isClassic);
  const [chosenFares, setChosenFares] = useState(opened.chosenFares ?? {});

  const category = isClassic ? 'classic' : 'reserve';
  const fares = isClassic ? flight.classicFares : flight.reserveFares;
  const chosenFare = chosenFares[category];
  const ownFare = findOnlyFareIfOwn(fares);
  return {
    isClassic,
    setIsClassic,
    fares,
    chosenFare,
    chooseFare: (fare: ChangeFlightFare) => setChosenFares({ ...chosenFares, [category]: fare }),
    inSheet: { isClassic, chosenFares },
    /** The fare that the button confirms. Without it, the button is disabled. */
    selectedFare: chosenFare ?? ownFare,
    titleKey: getTitleKey(flight, ownFare),
    messageKey: getMessageKey(flight, isClassic),
  };
}

/** Returns the fare that the traveller already has if it is the only one in its category. The traveller can then only review it. */
function findOnlyFareIfOwn(fares: readonly ChangeFlightFare[]): ChangeFlightFare | undefined {
  const [fare, ...others] = fares;
  const isOwn = fare?.isPurchasedFare || fare?.isRebookedFare;
  return isOwn && others.length === 0 ? fare : undefined;
}

function getTitleKey({ isMixedFares }: AvailableFlight, ownFare?: ChangeFlightFare): TextKey {
  if (!ownFare) return 'yourFare.title.select';
  return isMixedFares ? 'yourFare.title.reviewFares' : 'yourFare.title.review';
}

function getMessageKey(flight: AvailableFlight, isClassic: boolean): TextKey {
  const isDowngrade =
    flight.isIROPDowngrade &&
    isClassic &&
    flight.classicFares.some(
      ({ productIdentifier }) => productIdentifier === BrevanProductClasses.Reaccommodation,
    );
  if (!isDowngrade) return 'yourFare.fareAvailable.body';
  return flight.isRebooked
    ? 'changeFlightCard.modal.fareUnavailable.rebookedIROPDowngrade.message'
    : 'changeFlightCard.modal.fareUnavailable.otherIROPDowngrade.message';
}
