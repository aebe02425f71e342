import { useSyncExternalStore } from 'react';

import type { FareType } from '@/model/enumerations';
import { createListeners } from '@/platform/listeners';
import type { Theme } from '@/theme';

import type { PlaygroundModal } from './playgroundModal';

/** The state that several blocks share. Everything else is in the state of its block. */
interface Playground {
  currentModal: PlaygroundModal | null;
  mode: Theme['scheme'];
  /** Makes the cart more expensive. */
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

/** Returns one value. When it changes, only the components that use it are drawn again, and not the gallery. */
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
