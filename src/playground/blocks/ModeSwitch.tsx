import { SwitchTabView } from '@/components';

import type { Playground } from '../usePlaygroundScreen';

const tabs = [
  { index: 0, title: 'light' },
  { index: 1, title: 'dark' },
] as const;

/** For all blocks that show both. */
export function ModeSwitch({ mode, setMode }: Pick<Playground, 'mode' | 'setMode'>) {
  return (
    <SwitchTabView
      tabs={tabs}
      selectedTab={tabs[mode === 'light' ? 0 : 1]}
      onTabSelect={({ title }) => setMode(title)}
    />
  );
}
