import { phone, type ShownAlert } from '../phone.web';
import type { AlertContent, Alerts } from '.';

export const alerts: Alerts = {
  show(alert) {
    if (phone.operatingSystem === 'android') phone.alerts[0]?.dismiss();
    const dialog = buildDialog(alert, label => shown.press(label));
    const close = () => {
      phone.alerts.splice(phone.alerts.indexOf(shown), 1);
      dialog.remove();
    };
    const shown: ShownAlert = {
      title: alert.title,
      message: alert.message,
      buttons: alert.buttons.map(button => button.label),
      press(label) {
        const button = alert.buttons.find(candidate => candidate.label === label);
        if (!button) throw new Error(`The alert has no button "${label}".`);
        close();
        button.onPress?.();
      },
      dismiss() {
        close();
        alert.onDismiss?.();
      },
    };
    phone.alerts.push(shown);
    document.body.append(dialog);
    // The simulated browser of the unit tests has dialogs, but not this method.
    dialog.showModal?.();
  },
};

function buildDialog({ title, message, buttons }: AlertContent, press: (label: string) => void) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.setAttribute('aria-description', message);
  dialog.style.cssText = 'max-width: 20rem; border: 0; border-radius: 1rem; font: 1rem sans-serif';
  dialog.addEventListener('cancel', event => event.preventDefault());

  const heading = document.createElement('h2');
  heading.textContent = title;
  const text = document.createElement('p');
  text.textContent = message;
  dialog.append(heading, text);

  for (const { label } of buttons) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText = 'min-height: 3rem; padding: 0 1rem; font: inherit';
    button.addEventListener('click', () => press(label));
    dialog.append(button);
  }
  return dialog;
}
