import { Alert } from 'react-native';

export interface AlertContent {
  title: string;
  message: string;
  buttons: { label: string; onPress?: () => void }[];
}

export interface Alerts {
  /** Shows a dialog of the phone itself, above everything else. Only its buttons close it. */
  show(alert: AlertContent): void;
}

export const alerts: Alerts = {
  show: ({ title, message, buttons }) =>
    Alert.alert(
      title,
      message,
      buttons.map(({ label, onPress }) => ({ text: label, onPress })),
      { cancelable: false },
    ),
};
