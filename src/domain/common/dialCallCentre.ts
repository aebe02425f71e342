import { CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { openPhoneURL } from '@/model/utilities';

export const dialCallCentre = () => void openPhoneURL(CALL_CENTRE_PHONE_NUMBER);
