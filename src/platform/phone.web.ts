import type { AlertContent } from './alerts';
import type { AnalyticsEvent } from './analytics';
import type { AppStateStatus } from './appState';
import type { StoredCredentials, TransferRecord } from './keychain';
import { createListeners } from './listeners';
import type { MonitoringReport } from './monitoring/agent';
import type { NotificationContent, PressedNotification } from './notifications';
import type { OperatingSystem } from './operatingSystem';
import type { PushMessage } from './push';
import type { WalletPass } from './wallet';

/**
 * The state of the simulated phone. A test can set any of it before the app starts, as `globalThis.brevanPhoneSetup`, and change
 * it later in `globalThis.brevanPhone`.
 */
export interface PhoneTraits {
  operatingSystem: OperatingSystem;
  /** The language and region in the format of the phone's settings, for example "fr_CA". */
  locale: string;
  /** The version of the installed app. Without a `name`, the app uses the version in `package.json`. */
  version: { name?: string; code?: string };
  /** The state of the network. It also changes when the browser goes online or offline. */
  network: 'online' | 'offline' | 'unknown';
  /** Whether the app is in the background. This also changes when the browser's tab is hidden or shown. */
  appState: AppStateStatus;
  credentials: StoredCredentials | null;
  sentMoney: TransferRecord[] | null;
  /** Whether the traveller grants a permission when it is requested. */
  answers: { notifications: boolean; tracking: boolean };
  pushToken: string;
  /** The notification whose press started the app. */
  launchNotification: PressedNotification | null;
  hasInAppBrowser: boolean;
  hasWallet: boolean;
  isScreenReaderOn: boolean;
  isKeyboardVisible: boolean;
  /** How far the phone's clock runs ahead of the real one. */
  clockAheadMs: number;
}

export interface OpenedAddress {
  where: 'inside' | 'outside' | 'dialler' | 'mail';
  address: string;
}

/** An alert that is on the screen. Pressing one of its buttons closes it. On Android, the next alert dismisses it. */
export interface ShownAlert extends Pick<AlertContent, 'title' | 'message'> {
  buttons: string[];
  press(button: string): void;
  dismiss(): void;
}

export interface ShownNotification extends NotificationContent {
  press(): void;
}

/** The simulated phone of the browser build. Developers and tests control and read it as `globalThis.brevanPhone`. */
export interface BrevanPhone extends PhoneTraits {
  /** Returns whether the app has handled the press. */
  pressBack(): boolean;
  deliverPush(message: PushMessage): void;

  readonly alerts: ShownAlert[];
  readonly notifications: ShownNotification[];
  readonly openedAddresses: OpenedAddress[];
  readonly announcements: string[];
  readonly walletPasses: WalletPass[];
  readonly monitoring: MonitoringReport[];
  readonly analytics: AnalyticsEvent[];
  /** The messages of crashes that would have ended the app. */
  readonly nativeCrashes: string[];
  clipboard: string;
  reviewRequests: number;
  /** Whether the app switcher shows a blank page instead of the app's screen. */
  isHiddenInAppSwitcher: boolean;
}

declare global {
  var brevanPhoneSetup: Partial<PhoneTraits> | undefined;
  var brevanPhone: BrevanPhone | undefined;
}

export const networkChanges = createListeners<PhoneTraits['network']>();
export const appStateChanges = createListeners<AppStateStatus>();
export const keyboardChanges = createListeners<boolean>();
export const backKeyHandlers: (() => boolean)[] = [];

export const notificationPresses = createListeners<PressedNotification>();

/** As on phones, the app has separate listeners for push messages in the foreground and in the background. */
export const pushMessages = {
  foreground: createListeners<PushMessage>(),
  background: createListeners<PushMessage>(),
};

let network: PhoneTraits['network'] = navigator.onLine ? 'online' : 'offline';
let appState: AppStateStatus = getTabState();
let isKeyboardVisible = false;

export const phone: BrevanPhone = {
  operatingSystem: 'android',
  locale: navigator.language,
  version: {},
  get network() {
    return network;
  },
  set network(value) {
    network = value;
    networkChanges.notify(value);
  },
  get appState() {
    return appState;
  },
  set appState(value) {
    appState = value;
    appStateChanges.notify(value);
  },
  credentials: null,
  sentMoney: null,
  answers: { notifications: true, tracking: true },
  pushToken: 'browser',
  launchNotification: null,
  hasInAppBrowser: true,
  hasWallet: true,
  isScreenReaderOn: false,
  get isKeyboardVisible() {
    return isKeyboardVisible;
  },
  set isKeyboardVisible(value) {
    isKeyboardVisible = value;
    keyboardChanges.notify(value);
  },
  clockAheadMs: 0,

  pressBack: () => backKeyHandlers.toReversed().some(handle => handle()),
  deliverPush: message =>
    pushMessages[appState === 'background' ? 'background' : 'foreground'].notify(message),

  alerts: [],
  notifications: [],
  openedAddresses: [],
  announcements: [],
  walletPasses: [],
  monitoring: [],
  analytics: [],
  nativeCrashes: [],
  clipboard: '',
  reviewRequests: 0,
  isHiddenInAppSwitcher: false,
};

Object.assign(phone, globalThis.brevanPhoneSetup);
globalThis.brevanPhone = phone;

window.addEventListener('online', () => (phone.network = 'online'));
window.addEventListener('offline', () => (phone.network = 'offline'));
document.addEventListener('visibilitychange', () => (phone.appState = getTabState()));

function getTabState(): AppStateStatus {
  return document.visibilityState === 'hidden' ? 'background' : 'active';
}
