import { unsavedPayment } from '@/model/records';

import { storedClass } from '../store/storedClass';

export class CacheUnsavedPayment extends storedClass(unsavedPayment, {
  primaryKey: 'recordLocator',
}) {}
