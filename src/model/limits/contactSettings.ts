import { settings } from '@/platform/settings';

const { phoneNumbers, mailboxes } = settings;

export const CALL_CENTRE_PHONE_NUMBER = phoneNumbers.callCentre;
export const CALL_CENTRE_SECONDARY_PHONE_NUMBER = phoneNumbers.callCentreLocal;
/** For passengers who need special assistance. */
export const SSR_PAX_CALL_CENTRE_PHONE_NUMBER = phoneNumbers.specialAssistance;
/** Jauntra sells the airline's holiday packages. */
export const BREVAN_JAUNTRA_PHONE_NUMBER = phoneNumbers.holidayPackages;
export const BREVAN_JAUNTRA_INFO_MAIL = mailboxes.holidayPackages;
export const FLYBREVAN_GROUPS_MAIL = mailboxes.groups;
