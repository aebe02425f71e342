import { sleep } from '@/model/utilities';

/** Gives the traveller time to read that the selection is complete. */
export const pauseToRead = () => sleep(2000);
