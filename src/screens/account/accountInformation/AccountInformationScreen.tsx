/*
 * Shows the member's profile as read-only fields, with a button that opens the edit form. The
 * profile holds codes for gender and language, so these are translated through the same localized
 * option lists that give the labels. While there is no profile, the fields get undefined as their
 * value and the page is still drawn.
 */
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { getGenders, getLanguages } from '@/model/validation';
import { NavigationIdentifier, openScreen } from '@/state';

import {
  AccountField,
  AccountPage,
  EditProfileButton,
  HiddenPassword,
  useMembersOnly,
  useRefreshedProfile,
} from '../frame';

/** The member's personal data and contact details. */
export function AccountInformationScreen() {
  const { localize } = useLocalization();
  const user = useRefreshedProfile();
  useMembersOnly();
  useScreenLog(NavigationIdentifier.AccountInformationScreen);
  // Finds the option whose value equals the stored code. An unknown or absent code finds nothing,
  // and then `gender?.label` is undefined.
  const gender = getGenders(localize).find(({ value }) => value === user?.gender);
  const language = getLanguages(localize).find(({ value }) => value === user?.preferredLanguage);
  return (
    <AccountPage title="accountInformation.title">
      <EditProfileButton
        openForm={() => openScreen(NavigationIdentifier.EditAccountInformationScreen)}
      />
      <AccountField label="accountInformation.firstName" value={user?.firstName} />
      <AccountField label="accountInformation.middleName" value={user?.middleName} />
      <AccountField label="accountInformation.lastName" value={user?.lastName} />
      <AccountField label="accountInformation.email" value={user?.email?.address} />
      <AccountField label="accountInformation.phone" value={user?.phone?.number} />
      <AccountField label="accountInformation.dateOfBirth" value={formatDay(user?.dateOfBirth)} />
      <AccountField label="accountInformation.gender" value={gender?.label} />
      <AccountField label="accountInformation.preferredLanguage" value={language?.label} />
      <HiddenPassword />
    </AccountPage>
  );
}

/**
 * Returns a missing date as it is, so that it is never converted. The constant may stand below the
 * component because it is read when the component renders, after the module has been loaded.
 */
const formatDay = (date: string | undefined) =>
  date && getFormattedDate(convertLocalToUtc(date), DateFormatVariant.ISO8601ShortDate);
