/*
 * Shows one notification card, whose read state is toggled by each press.
 */
import { useState } from 'react';

import { NotificationCard } from '@/widgets/notifications';

import { Block } from '../Block';

/**
 * Pressing flips the state in both directions, so the unread look can be brought back without a
 * reload.
 */
export function NotificationCards() {
  const [isRead, setIsRead] = useState(false);
  return (
    <Block title="Notification Cards">
      <NotificationCard
        title="Check-in is open"
        body="Your flight QB2205 to Halifax leaves tomorrow at 7:15am. Check in now and choose your seat."
        isRead={isRead}
        onPress={() => setIsRead(!isRead)}
      />
    </Block>
  );
}
