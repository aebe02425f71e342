import { backKeyHandlers } from '../phone.web';
import type { BackKey } from './index';

export const backKey: BackKey = {
  subscribe(handler) {
    const entry = () => handler();
    backKeyHandlers.push(entry);
    return () => void backKeyHandlers.splice(backKeyHandlers.indexOf(entry), 1);
  },
};
