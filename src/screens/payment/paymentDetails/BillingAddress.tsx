import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { AddressFields } from '@/widgets/member';

import { getStyles } from './styles';

export function BillingAddress({ address }: ComponentProps<typeof AddressFields>) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.section}>
      <HeadingText
        headingLevel="h2"
        title={localize('paymentDetails.billingAddress.title')}
        style={styles.heading}
      />
      <AddressFields address={address} />
    </View>
  );
}
