import { createContext } from 'react';

import { noop } from '@/model/utilities';

/** What the default icons do. The app provides this once, for the bars of all screens. */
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
