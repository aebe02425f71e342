import { phone } from '../phone.web';

/** A browser has no native code that could crash. */
export const nativeCrash = (message = ''): void => void phone.nativeCrashes.push(message);
