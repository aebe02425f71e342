import { Text, View } from 'react-native';

import { Button } from '@/components';
import { useScreenLog } from '@/hooks/common';
import { useLocalization } from '@/localization';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { getGenders, getLanguages } from '@/model/validation';
import { NavigationIdentifier, openScreen } from '@/state';
import { useTheme } from '@/theme';

import { AccountField, AccountPage, useMembersOnly, useRenewedProfile } from '../frame';
import { getStyles } from './styles';

const HIDDEN_PASSWORD = Array.from({ length: 8 }, () => '●').join(' ');

/** Who the member is, and how they can be reached. */
export function AccountInformationScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const user = useRenewedProfile();
  useMembersOnly();
  useScreenLog(NavigationIdentifier.AccountInformationScreen);
  const gender = getGenders(localize).find(({ value }) => value === user?.gender);
  const language = getLanguages(localize).find(({ value }) => value === user?.preferredLanguage);
  return (
    <AccountPage title="accountInformation.title">
      <Button
        variant="link"
        underlined
        text={localize('account.address.edit')}
        accessibilityRole="button"
        onPress={() => openScreen(NavigationIdentifier.EditAccountInformationScreen)}
        style={styles.edit}
      />
      <AccountField label="accountInformation.firstName" value={user?.firstName} />
      <AccountField label="accountInformation.middleName" value={user?.middleName} />
      <AccountField label="accountInformation.lastName" value={user?.lastName} />
      <AccountField label="accountInformation.email" value={user?.email?.address} />
      <AccountField label="accountInformation.phone" value={user?.phone?.number} />
      <AccountField label="accountInformation.dateOfBirth" value={showDay(user?.dateOfBirth)} />
      <AccountField label="accountInformation.gender" value={gender?.label} />
      <AccountField label="accountInformation.preferredLanguage" value={language?.label} />
      <View>
        <Text style={styles.label}>{localize('accountInformation.password')}</Text>
        <Text aria-hidden style={styles.password}>
          {HIDDEN_PASSWORD}
        </Text>
      </View>
    </AccountPage>
  );
}

const showDay = (date: string | undefined) =>
  date && getFormattedDate(convertLocalToUtc(date), DateFormatVariant.ISO8601ShortDate);
