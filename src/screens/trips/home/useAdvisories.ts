import { useState } from 'react';

import { untilNetworkIsKnown } from '@/hooks/device';
import { getTravelAdvisories, type TravelAdvisory } from '@/hooks/trips';
import { useLocalization } from '@/localization';

/** Of advisories that are for everybody. */
export const GENERAL_TRAVEL_ALERT_TYPE = 6;

export function useAdvisories() {
  const { localize } = useLocalization();
  const [travelAdvisories, setTravelAdvisories] = useState<readonly TravelAdvisory[]>([
    {
      id: '0',
      title: localize('home.generalAlert.title'),
      description: localize('home.generalAlert.description'),
      alertType: GENERAL_TRAVEL_ALERT_TYPE,
      isNew: false,
    },
  ]);
  return {
    travelAdvisories,
    async loadAdvisories() {
      const isOnline = await untilNetworkIsKnown();
      const loaded = isOnline ? await getTravelAdvisories() : [];
      // Requirements for travellers hold also when there is no news.
      if (loaded.length > 0) setTravelAdvisories(loaded);
    },
    markAsRead: ({ id }: TravelAdvisory) =>
      setTravelAdvisories(advisories =>
        advisories.map(each => (each.id === id ? { ...each, isNew: false } : each)),
      ),
  };
}
