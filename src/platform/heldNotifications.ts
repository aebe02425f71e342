import { createListeners } from './listeners';

const changes = createListeners<void>();
let holders = 0;

export const heldNotifications = {
  subscribe: changes.add,
  areHeld: () => holders > 0,
};

/**
 * Delays the effect of pressed notifications until every hold is released. Otherwise, a notification could open another screen
 * before the traveller has read an important message.
 */
export function holdNotifications(): { release: () => void } {
  changeHolderCount(1);
  let isHolding = true;
  return {
    release() {
      if (isHolding) changeHolderCount(-1);
      isHolding = false;
    },
  };
}

function changeHolderCount(by: number) {
  holders += by;
  changes.notify();
}
