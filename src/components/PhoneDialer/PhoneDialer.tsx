import { StyleSheet, View } from 'react-native';

import { accessibleAbbreviation, openPhoneURL } from '@/model/utilities';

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
        onPress={() => void dial(phoneNumber)}
      />
    </View>
  );
}

async function dial(phoneNumber: string) {
  try {
    await openPhoneURL(phoneNumber);
  } catch (error) {
    // A tablet has no dialler. The number stays on the screen.
    console.error(error instanceof Error ? error.message : error);
  }
}

const styles = StyleSheet.create({ box: { alignItems: 'center', maxWidth: '100%' } });
