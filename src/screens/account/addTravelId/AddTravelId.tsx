/*
 * Draws the form for the member's travel identification, while `useAddTravelId` holds the entered
 * values and does the saving. Whether the member already has documents decides the title, the
 * button text and the loading text, but the fields are the same in both cases. Two of the number
 * fields have an info button that opens an explanatory sheet through the same modal state that
 * shows the loading page, so one replaces the other.
 */
import { BaseTextInput, DatePicker, LoadingPage, Modals, useFields } from '@/components';
import { useLocalization } from '@/localization';
import { parseAsUtc } from '@/model/dates';
import { CountryPicker, KnownTravellerSheet, RedressNumberSheet } from '@/widgets/member';

import { AccountPage } from '../frame';
import { TravelIDModal } from './travelIDModal';
import { useAddTravelId } from './useAddTravelId';

/** Changes the member's travel identification, or adds a first one. */
export function AddTravelId() {
  const { localize } = useLocalization();
  const screen = useAddTravelId();
  const { hasTravelDocuments, identification, dismissModal } = screen;
  const { form, errors } = identification;
  // These give a field its props by name. Props that are written after the spread replace the
  // general ones: the country of issuance has its own `onValueChange`, because a new country also
  // requires a new check of the passport number.
  const { text, choice } = useFields(identification);

  // For the three numbers that may contain letters. `as const` keeps the literal type
  // 'characters', which would otherwise widen to string. The props from `text` come last, so they
  // win if both set the same one.
  const getNumberFieldProps = (
    field: 'passportNumber' | 'knownTravellerNumber' | 'redressNumber',
  ) => ({
    autoCapitalize: 'characters' as const,
    ...text(field),
  });
  // An absent expiration date must reach the date picker as undefined and not go through
  // `parseAsUtc`. The chosen day goes back through `onExpiryDateSubmit`, which stores it as a
  // string again.
  return (
    <AccountPage
      title={hasTravelDocuments ? 'addTravelId.editTitle' : 'addTravelId.title'}
      button={{
        text: localize(hasTravelDocuments ? 'addTravelId.saveCta' : 'addTravelId.addCta'),
        enabled: screen.isDocumentSaveEnabled,
        onPress: screen.saveDocument,
      }}
      modals={
        <Modals
          modals={{
            // `TravellerNo` has the value 0, so code that looks at the current modal must compare
            // it with null.
            [TravelIDModal.TravellerNo]: () => <KnownTravellerSheet onDismiss={dismissModal} />,
            [TravelIDModal.RedressNo]: () => <RedressNumberSheet onDismiss={dismissModal} />,
            // This page gets no dismiss handler, unlike the two sheets.
            [TravelIDModal.Loading]: () => (
              <LoadingPage
                title={localize(
                  hasTravelDocuments ? 'addTravelId.edit.loading' : 'addTravelId.add.loading',
                )}
              />
            ),
          }}
          currentModal={screen.currentModal}
          error={screen.error}
          onErrorClose={screen.onErrorClose}
        />
      }
    >
      <CountryPicker label="addTravelId.label.nationality" {...choice('nationality')} />
      <CountryPicker
        label="addTravelId.label.countryOfResidence"
        {...choice('countryOfResidence')}
      />
      <BaseTextInput
        placeholder={localize('addTravelId.label.passportNumber')}
        {...getNumberFieldProps('passportNumber')}
      />
      <DatePicker
        placeholder={localize('addTravelId.label.expiryDate')}
        selectedDate={form.expirationDate ? parseAsUtc(form.expirationDate) : undefined}
        hasError={!!errors.expirationDate}
        assistiveText={errors.expirationDate && localize(errors.expirationDate)}
        onDateSelect={screen.onExpiryDateSubmit}
      />
      <CountryPicker
        label="addTravelId.label.countryOfIssuance"
        {...choice('countryOfIssuance')}
        onValueChange={screen.onCountryOfIssuanceSubmit}
      />
      <BaseTextInput
        placeholder={localize('addTravelId.label.travellerNo')}
        accessibilityLabel={localize('addTravelId.label.travellerNo.accessibilityLabel')}
        {...getNumberFieldProps('knownTravellerNumber')}
        onInfoPress={() => screen.openBottomSheet(TravelIDModal.TravellerNo)}
      />
      <BaseTextInput
        placeholder={localize('addTravelId.label.redressNo')}
        {...getNumberFieldProps('redressNumber')}
        onInfoPress={() => screen.openBottomSheet(TravelIDModal.RedressNo)}
      />
    </AccountPage>
  );
}
