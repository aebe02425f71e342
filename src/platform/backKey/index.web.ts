import { backKeyHandlers } from '../phone.web';
import type { BackKey } from './index';

let holds = 0;

export const backKey: BackKey = {
  subscribe(handler) {
    const entry = () => holds > 0 || handler();
    backKeyHandlers.push(entry);
    return () => void backKeyHandlers.splice(backKeyHandlers.indexOf(entry), 1);
  },
  hold() {
    holds++;
    const unsubscribe = backKey.subscribe(() => true);
    return () => {
      holds--;
      unsubscribe();
    };
  },
};
