import { createContext } from 'react';

import { noop } from '@/model/utilities';

/** What the bar's own icons lead to. The app says it once, for the bars of all screens. */
export interface AppBarActions {
  openMenu: () => void;
  openNotifications: () => void;
  openChat: () => void;
  goBack: () => void;
}

export const AppBarActionsContext = createContext<AppBarActions>({
  openMenu: noop,
  openNotifications: noop,
  openChat: noop,
  goBack: noop,
});
