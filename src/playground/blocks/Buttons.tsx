/*
 * Lays out buttons in four gallery blocks: regular, large, links and toggles. The regular and
 * large blocks read the same colour mode from the playground screen, so they change together
 * although only the first contains the mode switch. The other two don't read it.
 */
import { useState } from 'react';

import { Button, ToggleButton } from '@/components';

import { Block } from '../Block';
import { usePlaygroundScreen } from '../usePlaygroundScreen';
import { ModeSwitch } from './ModeSwitch';

/**
 * The const assertion keeps the icon names as literal types when the pair is spread into a button.
 */
const icons = { leftIcon: 'settings', edgeIcon: 'chevron_down' } as const;

/**
 * Each variant is followed by its disabled form. The button with icons is disabled here and
 * appears without that flag among the large ones.
 */
export function ButtonsRegular() {
  const mode = usePlaygroundScreen('mode');
  return (
    <Block title="Buttons Regular" look={mode === 'dark' ? 'dark' : 'plain'}>
      <ModeSwitch />
      <Button mode={mode} text="Primary" />
      <Button mode={mode} text="Primary Disabled" enabled={false} />
      <Button mode={mode} text="Secondary" variant="secondary" />
      <Button mode={mode} text="Secondary Disabled" variant="secondary" enabled={false} />
      <Button mode={mode} text="Tertiary" variant="tertiary" />
      <Button mode={mode} text="Tertiary Disabled" variant="tertiary" enabled={false} />
      <Button mode={mode} text="Icons" variant="tertiary" {...icons} enabled={false} />
    </Block>
  );
}

export function ButtonsLarge() {
  const mode = usePlaygroundScreen('mode');
  return (
    <Block title="Buttons Large" look={mode === 'dark' ? 'dark' : 'plain'}>
      <Button mode={mode} size="large" text="Primary" />
      <Button mode={mode} size="large" text="Secondary" variant="secondary" />
      <Button mode={mode} size="large" text="Tertiary" variant="tertiary" />
      <Button mode={mode} size="large" text="Icons" variant="tertiary" {...icons} />
    </Block>
  );
}

/**
 * The last two links pass no size and so show the default one.
 */
export function ButtonLinks() {
  return (
    <Block title="Buttons Links">
      <Button variant="link" text="Small Link Button" size="small" />
      <Button variant="link" text="Regular Link Button" />
      <Button variant="link" text="Underlined Link Button" underlined />
    </Block>
  );
}

export function ToggleButtons() {
  // Drives only the first toggle, whose two callbacks each set a definite value instead of
  // inverting the old one. The other two have fixed props and no handlers, so the block never
  // changes them.
  const [selected, setSelected] = useState(false);
  return (
    <Block title="Toggle Buttons" isRow>
      <ToggleButton
        text="Passenger 1"
        selected={selected}
        onSelect={() => setSelected(true)}
        onUnselect={() => setSelected(false)}
      />
      <ToggleButton text="Passenger 2" selected preselected />
      <ToggleButton text="Passenger 3" selected={false} disabled />
    </Block>
  );
}
