import { useState } from 'react';

import {
  findTravelIdentificationErrors,
  readTravelIdentification,
  saveTravelIdentification,
  type TravelIdentification,
  useSession,
} from '@/hooks/account';
import { useError } from '@/hooks/common';
import { writeDay } from '@/model/dates';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useMembersOnly, useProfileForm, useProfileSave } from '../frame';
import { TravelIDModal } from './travelIDModal';

const SCREEN = NavigationIdentifier.AddTravelIdScreen;

export function useAddTravelId() {
  const { documents } = useRouteParams(SCREEN);
  const stored = readTravelIdentification(useSession().user, documents);
  useMembersOnly();
  const identification = useProfileForm(stored, findTravelIdentificationErrors);
  const { entered, enter, check } = identification;
  const enteredFields = Object.keys(entered) as (keyof TravelIdentification)[];
  const isChanged = enteredFields.some(field => entered[field] !== stored[field]);

  const [currentModal, setModal] = useState<TravelIDModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { write, isInDoubt } = useProfileSave(setModal, onFetchError);

  async function save() {
    const saved = { documents: await saveTravelIdentification(documents, entered) };
    openScreen(NavigationIdentifier.AccountTravelIdentificationScreen, saved);
  }

  return {
    hasTravelDocuments: documents.length > 0,
    identification,
    isDocumentSaveEnabled: isInDoubt || isChanged,

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      enter({ countryOfIssuance });
      // Every country numbers its passports in its own way.
      check('countryOfIssuance', 'passportNumber');
    },
    onExpiryDateSubmit(day: Date) {
      enter({ expirationDate: writeDay(day) });
      check('expirationDate');
    },
    saveDocument() {
      if (!identification.checkAll()) return;
      void write(TravelIDModal.Loading, save);
    },

    currentModal,
    openBottomSheet: (modal: TravelIDModal) => setModal(modal),
    dismissModal: () => setModal(null),
    error,
    onErrorClose,
  };
}
