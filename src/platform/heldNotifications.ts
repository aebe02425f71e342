import { createListeners } from './listeners';

const changes = createListeners<void>();
let holders = 0;

export const heldNotifications = {
  subscribe: changes.add,
  areHeld: () => holders > 0,
};

/** Pressed notices wait until `release` is called: leaving now would hide what the traveller has to know. */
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
