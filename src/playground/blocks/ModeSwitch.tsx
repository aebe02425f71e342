import { SwitchTabView } from '@/components';

import { changePlayground, usePlaygroundScreen } from '../usePlaygroundScreen';

const tabs = [
  { index: 0, title: 'light' },
  { index: 1, title: 'dark' },
] as const;

/** Switches all blocks that have a light and a dark mode. */
export function ModeSwitch() {
  const mode = usePlaygroundScreen('mode');
  return (
    <SwitchTabView
      tabs={tabs}
      selectedTab={tabs[mode === 'light' ? 0 : 1]}
      onTabSelect={({ title }) => changePlayground({ mode: title })}
    />
  );
}
