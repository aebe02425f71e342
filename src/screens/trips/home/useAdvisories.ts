import { useEffect, useState } from 'react';

import { openBrowser, useError } from '@/domain/common';
import { waitForNetworkState } from '@/domain/device';
import { getTravelAdvisories, type TravelAdvisory } from '@/domain/trips';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { NavigationIdentifier } from '@/state';

/** The type of an advisory that is for all travellers. */
export const GENERAL_TRAVEL_ALERT_TYPE = 6;

const INTRO_MS = 2000;

export function useAdvisories(isScreenLoading: boolean) {
  const { localize } = useLocalization();
  const { error, onFetchError, onErrorClose } = useError(NavigationIdentifier.HomeScreen);
  const isIntroOver = useIsIntroOver(isScreenLoading);
  const [travelAdvisories, setTravelAdvisories] = useState<readonly TravelAdvisory[]>([
    {
      id: '0',
      title: localize('home.generalAlert.title'),
      description: localize('home.generalAlert.description'),
      alertType: GENERAL_TRAVEL_ALERT_TYPE,
      isNew: false,
    },
  ]);

  async function load() {
    const isOnline = await waitForNetworkState();
    const loaded = isOnline ? await getTravelAdvisories() : [];
    // If there are no new advisories, those on the screen stay. At first, this is only a general one about travel requirements.
    if (loaded.length > 0) setTravelAdvisories(loaded);
  }

  return {
    travelAdvisories,
    loadAdvisories: () => void load().catch(onFetchError),
    openAdvisory({ id, alertType }: TravelAdvisory) {
      const isGeneral = alertType === GENERAL_TRAVEL_ALERT_TYPE;
      openBrowser(isGeneral ? BrowserLink.TravelInformation : BrowserLink.TravelAdvisories);
      setTravelAdvisories(advisories =>
        advisories.map(each => (each.id === id ? { ...each, isNew: false } : each)),
      );
    },
    /** Why the advisories could not be loaded. Only shown once the intro of the screen is over. */
    advisoryError: isIntroOver ? error : undefined,
    closeAdvisoryError: onErrorClose,
  };
}

function useIsIntroOver(isScreenLoading: boolean): boolean {
  const [isIntroOver, setIsIntroOver] = useState(false);
  useEffect(() => {
    if (isScreenLoading) return;
    const timer = setTimeout(() => setIsIntroOver(true), INTRO_MS);
    return () => clearTimeout(timer);
  }, [isScreenLoading]);
  return isIntroOver;
}
