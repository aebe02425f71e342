import { backKeyHandlers } from '../phone.web';
import { createBackKey } from './createBackKey';

export const backKey = createBackKey(handler => {
  backKeyHandlers.push(handler);
  return () => void backKeyHandlers.splice(backKeyHandlers.indexOf(handler), 1);
});
