import { useSyncExternalStore } from 'react';

import type { FareType } from '@/model/enumerations';
import { createListeners } from '@/platform/listeners';
import type { Theme } from '@/theme';

import type { PlaygroundModal } from './playgroundModal';

/** What several blocks share. Everything else is its block's own. */
interface Playground {
  currentModal: PlaygroundModal | null;
  mode: Theme['scheme'];
  /** Makes the cart dearer. */
  stepperValue: number;
  summaryCart: 'Hide' | 'Regular' | 'Payment';
  selectedFareType?: FareType;
  isLegacyBooking: boolean;
  currentSegmentKey: string;
}

const INITIAL_STATE: Playground = {
  currentModal: null,
  mode: 'light',
  stepperValue: 0,
  summaryCart: 'Hide',
  isLegacyBooking: false,
  currentSegmentKey: '12',
};

let playground = INITIAL_STATE;
const changes = createListeners<void>();

/** One value. Only those who read it are drawn again when it changes, not the whole gallery. */
export const usePlaygroundScreen = <Key extends keyof Playground>(key: Key): Playground[Key] =>
  useSyncExternalStore(changes.add, () => playground[key]);

export function changePlayground(changed: Partial<Playground>) {
  playground = { ...playground, ...changed };
  changes.notify();
}

export function resetPlayground() {
  playground = INITIAL_STATE;
  changes.notify();
}

export const openModal = (currentModal: PlaygroundModal) => changePlayground({ currentModal });

export const closeModal = () => changePlayground({ currentModal: null });
