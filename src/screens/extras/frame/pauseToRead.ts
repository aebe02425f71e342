import { sleep } from '@/model/utilities';

/** Long enough to read that all is done. */
export const pauseToRead = () => sleep(2000);
