import { createListeners } from './listeners';

const changes = createListeners<void>();
let holders = 0;

export const heldNotifications = {
  subscribe: changes.add,
  areHeld: () => holders > 0,
};

/**
 * Pressed notifications wait until `release` is called for every hold. Otherwise, they could lead the traveller away from
 * something that they have to read.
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
