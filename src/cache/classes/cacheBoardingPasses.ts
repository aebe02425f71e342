import { boardingPasses } from '@/model/records';

import { storedClass } from '../store/storedClass';

/** Never expires: the pass must open at the gate, with or without a network. */
export class CacheBoardingPasses extends storedClass(boardingPasses, {
  primaryKey: 'recordLocator',
}) {}
