import { phone } from '../phone.web';

/** A browser has no native side that could end. */
export const nativeCrash = (message = ''): void => void phone.nativeCrashes.push(message);
