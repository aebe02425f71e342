/*
 * Draws the app bar with a range of icons, sizes and title variants inside one gallery block. The
 * colour mode comes from the playground screen rather than from local state, and the same value
 * goes to the block and to each bar, so that a bar and its background change together.
 */
import { AppBar, type AppBarIcon, Title } from '@/components';

import { Block } from '../Block';
import { usePlaygroundScreen } from '../usePlaygroundScreen';
import { ModeSwitch } from './ModeSwitch';

/**
 * Stands among plain strings in a subtitle list, so a subtitle may mix text with icons.
 */
const settings: AppBarIcon = { icon: 'settings', localizableAccessibilityLabelKey: 'Settings' };

export function AppBars() {
  const mode = usePlaygroundScreen('mode');
  // Spread before the other props, so a later prop wins: the last bar replaces BackClose with
  // BackInfo. The const assertion keeps the variant a literal type, where a plain object would
  // widen it to string.
  const back = { mode, iconVariant: 'BackClose', isHeaderScrollable: true } as const;
  return (
    <Block title="App Bar" look={mode === 'dark' ? 'dark' : 'plain'}>
      <ModeSwitch />
      <AppBar mode={mode} isHeaderScrollable />
      <AppBar mode={mode} isHeaderScrollable showNotificationsBadge />
      <AppBar mode={mode} isHeaderScrollable iconVariant="NotificationsOnly" sizeVariant="Large">
        <Title mode={mode} variant="Large" title="Flight status" />
      </AppBar>
      <AppBar mode={mode} isHeaderScrollable iconVariant="NotificationsOnly" sizeVariant="Large">
        <Title
          mode={mode}
          variant="Account"
          title="Robin Example"
          subtitle={['Quilora priority']}
          avatar="settings"
        />
      </AppBar>
      <AppBar {...back} rightIcons={[{ onPress() {} }]}>
        <Title mode={mode} title="Flight status" />
      </AppBar>
      <AppBar {...back} rightIcons={null}>
        <Title mode={mode} title="Flight details" centered />
      </AppBar>
      <AppBar {...back}>
        <Title variant="Logo" />
      </AppBar>
      <AppBar {...back}>
        <Title
          mode={mode}
          variant="BigSubline"
          title="Select departing flight"
          subtitle={['Saulte Ste Montreal', 'St. John’s, NL', settings, 'to']}
        />
      </AppBar>
      <AppBar {...back}>
        <Title
          mode={mode}
          variant="SmallSubline"
          title="Boarding pass"
          subtitle={['2 passengers']}
        />
      </AppBar>
      <AppBar {...back} iconVariant="BackInfo">
        <Title
          mode={mode}
          variant="BigSublineIcon"
          title="Select departing flight"
          subtitle={['Toronto', 'Halifax', settings]}
        />
      </AppBar>
    </Block>
  );
}
