import { ScrollView, Text } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { AppBottomSheet } from '../AppBottomSheet';
import { InlineLink } from '../InlineLink';
import { getStyles } from './styles';

interface PhoneNumberBottomSheetProps {
  dismissModal: () => void;
  /** Opens the terms. */
  onPress: () => void;
}

/** Explains what a phone number for the day of travel is used for. */
export function PhoneNumberBottomSheet({ dismissModal, onPress }: PhoneNumberBottomSheetProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <AppBottomSheet
      wrapContent
      title={localize('bottomSheet.phoneNumber.title')}
      onDismiss={dismissModal}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <InlineLink onPress={onPress} style={styles.text}>
          {localize('bottomSheet.phoneNumber.subline')}
          <Text style={styles.link}>{localize('bottomSheet.phoneNumber.hyperLink')}</Text>
        </InlineLink>
      </ScrollView>
    </AppBottomSheet>
  );
}
