import type { ComponentType } from 'react';

import type { Playground } from '../usePlaygroundScreen';
import { Actions } from './Actions';
import { AppBars } from './AppBars';
import { ButtonLinks, ButtonsLarge, ButtonsRegular, ToggleButtons } from './Buttons';

/** From top to bottom. */
export const blocks: ComponentType<{ playground: Playground }>[] = [
  Actions,
  ButtonsRegular,
  ButtonsLarge,
  ButtonLinks,
  ToggleButtons,
  AppBars,
];
