import { Alert } from 'react-native';

export interface AlertContent {
  title: string;
  message: string;
  buttons: { label: string; onPress?: () => void }[];
  /** Called if Android closes the alert without a press, for example to show the next one. */
  onDismiss?: () => void;
}

export interface Alerts {
  /** Shows a dialog of the phone itself, above everything else. Only its buttons close it, and on Android also the next alert. */
  show(alert: AlertContent): void;
}

export const alerts: Alerts = {
  show: ({ title, message, buttons, onDismiss }) =>
    Alert.alert(
      title,
      message,
      buttons.map(({ label, onPress }) => ({ text: label, onPress })),
      { cancelable: false, onDismiss },
    ),
};
