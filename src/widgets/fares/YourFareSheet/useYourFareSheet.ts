import { useState } from 'react';

import type { TextKey } from '@/localization';
import { BrevanProductClasses } from '@/model/codes';
import type { AvailableFlight, ChangeFlightFare } from '@/model/records';

/** Each category keeps its own choice. */
export type ChosenFares = Partial<Record<'classic' | 'reserve', ChangeFlightFare>>;

/** What the sheet shows, for whoever opens it again. */
export interface FaresInSheet {
  isClassic: boolean;
  chosenFares?: ChosenFares;
}

/** Which fares of a flight are shown, and which one the traveller takes. */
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
    /** What the button takes: without one it cannot be pressed. */
    selectedFare: chosenFare ?? ownFare,
    titleKey: getTitleKey(flight, ownFare),
    messageKey: getMessageKey(flight, isClassic),
  };
}

/** There is nothing else to choose then, so the traveller only looks at it. */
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
