import { StyleSheet, View } from 'react-native';

import { accessibleAbbreviation, dialIfPossible } from '@/model/utilities';

import { Button } from '../Button';

interface PhoneDialerProps {
  phoneNumber: string;
  label?: string;
}

export function PhoneDialer({ phoneNumber, label }: PhoneDialerProps) {
  const withLabel = (text: string) => (label ? `${label} ${text}` : text);
  return (
    <View style={styles.box}>
      <Button
        variant="tertiary"
        text={withLabel(phoneNumber)}
        accessibilityText={withLabel(accessibleAbbreviation(phoneNumber.replace('\u2011', ',')))}
        onPress={() => dialIfPossible(phoneNumber)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', maxWidth: '100%' } });
