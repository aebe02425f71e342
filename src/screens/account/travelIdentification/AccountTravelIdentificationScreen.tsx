/*
 * Shows the member's travel identification as a list of read-only fields, with a button that opens
 * the form for changing it. The values come from `useAccountTravelIdentificationScreen`, which
 * merges the profile and the travel documents into one `identification` object. The page also
 * hosts a message about an expired passport, which the hook decides on when the page opens.
 */
import { View } from 'react-native';

import { InformativeDialog, Modals } from '@/components';
import { useLocalization } from '@/localization';
import { getCountryName } from '@/model/addresses';
import { useTheme } from '@/theme';

import { AccountField, AccountPage, EditProfileButton } from '../frame';
import { AccountTravelIdentificationModal } from './accountTravelIdentificationModal';
import { getStyles } from './styles';
import { useAccountTravelIdentificationScreen } from './useAccountTravelIdentificationScreen';

/** The member's passport, known traveller number and redress number. */
export function AccountTravelIdentificationScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useAccountTravelIdentificationScreen();
  // One object feeds all fields, so the passport and the two traveller numbers can't come from
  // different states of the data.
  const { identification } = screen;
  // The button invites to add a document while the list of documents is empty; otherwise `text` is
  // undefined and the button's own wording is used. The nationality and the two countries go
  // through `getCountryName`. The passport, known traveller and redress numbers are marked with
  // `isSpelled`, and the other fields aren't.
  return (
    <AccountPage
      title="accountTravelIdentification.title"
      modals={
        <Modals
          modals={{
            // Dismissing the message leaves the page open with the expired passport's details
            // still visible.
            [AccountTravelIdentificationModal.ExpiredPassport]: () => (
              <InformativeDialog
                titleText={localize('accountTravelIdentification.expiredTravelDocument.title')}
                secondaryText={localize('accountTravelIdentification.expiredTravelDocument.body')}
                primaryButtonText={localize(
                  'accountTravelIdentification.expiredTravelDocument.button',
                )}
                onPrimaryButtonPress={screen.dismissModal}
              />
            ),
          }}
          currentModal={screen.currentModal}
        />
      }
    >
      <EditProfileButton
        text={screen.hasTravelDocuments ? undefined : 'addTravelId.addCta'}
        openForm={screen.openForm}
      />
      <AccountField
        label="accountTravelIdentification.nationality"
        value={getCountryName(identification.nationality)}
      />
      <AccountField
        label="accountTravelIdentification.countryOfResidence"
        value={getCountryName(identification.countryOfResidence)}
      />
      <AccountField
        label="accountTravelIdentification.passportNumber"
        value={identification.passportNumber}
        isSpelled
      />
      <AccountField
        label="accountTravelIdentification.passportExpiryDate"
        value={identification.expirationDate}
      />
      <AccountField
        label="accountTravelIdentification.passportCountryOfIssuance"
        value={getCountryName(identification.countryOfIssuance)}
      />
      <View style={styles.separator} />
      <AccountField
        label="accountTravelIdentification.knownTravellerNumber"
        value={identification.knownTravellerNumber}
        isSpelled
      />
      <AccountField
        label="accountTravelIdentification.redressNumber"
        value={identification.redressNumber}
        isSpelled
      />
    </AccountPage>
  );
}
