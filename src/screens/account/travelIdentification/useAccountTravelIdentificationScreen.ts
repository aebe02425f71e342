/*
 * Gathers the data and actions of the travel identification page. The documents start from the
 * route's parameters and are combined with the profile.
 */
import { useState } from 'react';

import { fetchTravelDocuments, getTravelIdentification, hasExpired } from '@/domain/account';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useMembersOnly, useRefreshedList, useRefreshedProfile } from '../frame';
import { AccountTravelIdentificationModal } from './accountTravelIdentificationModal';

const SCREEN = NavigationIdentifier.AccountTravelIdentificationScreen;

export function useAccountTravelIdentificationScreen() {
  const params = useRouteParams(SCREEN);
  const documents = useRefreshedList(params.documents, fetchTravelDocuments);
  const identification = getTravelIdentification(useRefreshedProfile(), documents);
  useMembersOnly();

  // The message about an expired passport is only shown when the page opens, and not after a refresh.
  const [currentModal, setModal] = useState(() => {
    // This runs on the first render only, so it judges the data known at that moment. An empty
    // date means that there is no passport to judge, and it must be ruled out before `hasExpired`
    // sees it.
    const { expirationDate } = identification;
    const isPassportOver = expirationDate !== '' && hasExpired(expirationDate);
    return isPassportOver ? AccountTravelIdentificationModal.ExpiredPassport : null;
  });

  return {
    identification,
    hasTravelDocuments: documents.length > 0,
    // The form receives the list as it is at the press, including what a refresh has brought.
    openForm: () => openScreen(NavigationIdentifier.AddTravelIdScreen, { documents }),
    currentModal,
    dismissModal: () => setModal(null),
  };
}
