/*
 * Dials the call centre's number through the shared dialling helper.
 */
import { CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { dialIfPossible } from '@/model/utilities';

export const dialCallCentre = () => dialIfPossible(CALL_CENTRE_PHONE_NUMBER);
