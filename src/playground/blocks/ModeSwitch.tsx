import { ToggleButton } from '@/components';

import type { Playground } from '../usePlaygroundScreen';

/** Light or dark, for all blocks that show both. */
export function ModeSwitch({ mode, setMode }: Pick<Playground, 'mode' | 'setMode'>) {
  return (
    <ToggleButton
      text="dark"
      selected={mode === 'dark'}
      onSelect={() => setMode('dark')}
      onUnselect={() => setMode('light')}
    />
  );
}
