import { useState } from 'react';

import { fetchTravelDocuments, hasExpired, readTravelIdentification } from '@/hooks/account';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useMembersOnly, useNewestList, useRenewedProfile } from '../frame';
import { AccountTravelIdentificationModal } from './accountTravelIdentificationModal';

const SCREEN = NavigationIdentifier.AccountTravelIdentificationScreen;

export function useAccountTravelIdentificationScreen() {
  const given = useRouteParams(SCREEN);
  const documents = useNewestList(given.documents, fetchTravelDocuments);
  const identification = readTravelIdentification(useRenewedProfile(), documents);
  useMembersOnly();

  // Told once, when the page opens.
  const [currentModal, setModal] = useState(() => {
    const { expirationDate } = identification;
    const isPassportOver = expirationDate !== '' && hasExpired(expirationDate);
    return isPassportOver ? AccountTravelIdentificationModal.ExpiredPassport : null;
  });

  return {
    identification,
    hasTravelDocuments: documents.length > 0,
    openForm: () => openScreen(NavigationIdentifier.AddTravelIdScreen, { documents }),
    currentModal,
    dismissModal: () => setModal(null),
  };
}
