import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { use, useCallback, useLayoutEffect, useRef } from 'react';

import type { IconName } from '@/assets';
import { getLocale } from '@/model/dates';
import { LanguageCode } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { backKey } from '@/platform/backKey';

import { AppBarActionsContext } from './AppBarActions';
import { type AppBarIcon, type AppBarIconVariant, combineIcons, type CustomIcons } from './icons';

export interface AppBarIconsProps {
  iconVariant?: AppBarIconVariant;
  showNotificationsBadge?: boolean;
  leftIcons?: CustomIcons;
  rightIcons?: CustomIcons;
  disableIcons?: boolean;
  /** While `disableIcons` is set, this replaces the actions of all default icons except the chat. */
  onDisableIcons?: () => void;
  /** By default, the back key does what the bar's back arrow does. */
  onBackKey?: () => void;
}

/** Which icons the bar shows and what they do. */
export function useAppBar({
  iconVariant = 'Home',
  showNotificationsBadge = false,
  leftIcons,
  rightIcons,
  disableIcons = false,
  onDisableIcons = noop,
  onBackKey,
}: AppBarIconsProps) {
  const { openMenu, openNotifications, openChat, goBack } = use(AppBarActionsContext);
  const getPressHandler = (action: () => void) => (disableIcons ? onDisableIcons : action);

  const menu = buildIcon('menu', 'menu', getPressHandler(openMenu));
  const chat = { ...buildIcon('chat', 'chat', openChat), isLink: true };
  const bell = showNotificationsBadge ? 'bell_with_count' : 'bell';
  const notifications = buildIcon(bell, 'notifications', getPressHandler(openNotifications));
  const back = buildIcon('arrow_back', 'back', getPressHandler(goBack));
  const close = buildIcon('close', 'close', getPressHandler(goBack));
  const info = buildIcon('info', 'info', getPressHandler(noop));
  const question = buildIcon('question_mark', 'question');

  const canChat = getLocale().languageCode === LanguageCode.EN; // the airline only chats in English
  const defaultIcons = {
    Home: { left: menu, right: canChat ? [notifications, chat] : [notifications] },
    NotificationsOnly: { left: undefined, right: [notifications] },
    BackClose: { left: back, right: [close] },
    BackInfo: { left: back, right: [info] },
    BackQuestion: { left: undefined, right: [question] },
    NoIcons: { left: undefined, right: [] },
  }[iconVariant];

  const navigation = useNavigation();
  /** Ignores the second of two quick taps, which would otherwise close a second screen. */
  const withFocusCheck = ({ onPress, ...icon }: AppBarIcon): AppBarIcon => ({
    ...icon,
    onPress: onPress && (() => void (navigation.isFocused() && onPress())),
  });
  const left = combineIcons([defaultIcons.left], leftIcons).map(withFocusCheck);
  const right = combineIcons(defaultIcons.right, rightIcons).map(withFocusCheck).reverse();
  useBackKey(onBackKey ?? (iconVariant.startsWith('Back') ? left[0]?.onPress : undefined));

  return {
    leftIcons: left,
    rightIcons: right,
    showLeftIcons: left.length > 0 || leftIcons === null,
    showRightIcons: right.length > 0 || rightIcons === null,
  };
}

const buildIcon = (icon: IconName, action: string, onPress?: () => void): AppBarIcon => ({
  icon,
  localizableAccessibilityLabelKey: `appBar.actions.${action}`,
  onPress,
});

/** Handles the back key while the screen has the focus. Without `onPress`, the navigator handles the key. */
function useBackKey(onPress: (() => void) | undefined) {
  const current = useRef(onPress);
  useLayoutEffect(() => {
    current.current = onPress;
  });
  useFocusEffect(
    useCallback(
      () =>
        backKey.subscribe(() => {
          current.current?.();
          return current.current !== undefined;
        }),
      [],
    ),
  );
}
