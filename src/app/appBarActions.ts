import type { AppBarActions } from '@/components';
import { openBrowser } from '@/domain/common';
import { BrowserLink } from '@/model/limits';
import { firebaseEventLogger } from '@/services/logger';
import { goBack, NavigationIdentifier, openScreen } from '@/state';

export const appBarActions: AppBarActions = {
  openMenu: () => openScreen(NavigationIdentifier.HomeSideNavigationScreen),
  openNotifications: () => openScreen(NavigationIdentifier.NotificationsScreen),
  openChat() {
    void firebaseEventLogger({ event: 'ChatTag' });
    openBrowser(BrowserLink.AmeliaChat, undefined, false);
  },
  goBack,
};
