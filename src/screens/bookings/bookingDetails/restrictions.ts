import type { TextWithLinksItem } from '@/components';
import { ChangeFlightDisabledModal, ManageBookingMessage } from '@/hooks/bookingDetails';
import { dialCallCentre, openBrowser } from '@/hooks/common';
import { localize } from '@/localization';
import {
  BREVAN_JAUNTRA_INFO_MAIL,
  BREVAN_JAUNTRA_PHONE_NUMBER,
  BrowserLink,
  CALL_CENTRE_SECONDARY_PHONE_NUMBER,
  FLYBREVAN_GROUPS_MAIL,
} from '@/model/limits';
import { openMailURL, openPhoneURL } from '@/model/utilities';

const dialOtherCentre = () => void openPhoneURL(CALL_CENTRE_SECONDARY_PHONE_NUMBER);
export const callBrevanJauntra = () => void openPhoneURL(BREVAN_JAUNTRA_PHONE_NUMBER);
const mailBrevanJauntra = () => void openMailURL(BREVAN_JAUNTRA_INFO_MAIL);
const mailFlybrevanGroups = () => void openMailURL(FLYBREVAN_GROUPS_MAIL);
const openFlyBrevanUrl = () => openBrowser(BrowserLink.FlyBrevan);

/** A paragraph of several texts: those with something to do are links. */
type Pieces = readonly ((() => void) | undefined)[];

const EITHER_CENTRE: Pieces = [undefined, dialCallCentre, undefined, dialOtherCentre, undefined];

const CHANGE_RESTRICTIONS: Record<ChangeFlightDisabledModal, { key: string; pieces?: Pieces }> = {
  [ChangeFlightDisabledModal.QBCodeShare]: { key: 'QBCodeShare', pieces: EITHER_CENTRE },
  [ChangeFlightDisabledModal.TravelAgencyBooking]: { key: 'travelAgencyBooking' },
  [ChangeFlightDisabledModal.OABooking]: { key: 'OABooking' },
  [ChangeFlightDisabledModal.RebookingFlight]: { key: 'rebookingFlight' },
  [ChangeFlightDisabledModal.BasicFareBooking]: { key: 'basicFareBooking' },
  [ChangeFlightDisabledModal.GroupBooking]: {
    key: 'groupBooking',
    pieces: [undefined, mailFlybrevanGroups, undefined],
  },
  [ChangeFlightDisabledModal.LoginToCancel]: { key: 'loginToCancel' },
  [ChangeFlightDisabledModal.RestrictedSSR]: { key: 'restrictedSSR', pieces: EITHER_CENTRE },
  [ChangeFlightDisabledModal.TooCloseToDeparture]: { key: 'tooCloseToDeparture' },
  [ChangeFlightDisabledModal.StaffTravelBooking]: {
    key: 'staffTravelBooking',
    pieces: [undefined, openFlyBrevanUrl],
  },
};

/** Why flights cannot be changed in the app, and where they can be. */
export function explainChangeFlight(reason: ChangeFlightDisabledModal | undefined) {
  if (reason === undefined) {
    return {
      title: localize('bookingDetails.manage.changeFlight'),
      items: [{ text: localize('bookingDetails.unavailable.label') }],
    };
  }
  const { key, pieces } = CHANGE_RESTRICTIONS[reason];
  const explanation = `bookingDetails.changeFlightRestrictions.${key}`;
  return {
    title: localize(`${explanation}.title`),
    items: pieces ? getItems(explanation, pieces) : [{ text: localize(`${explanation}.body`) }],
  };
}

/** What stands in place of the options that a booking does not have. */
export function explainMissingOptions(message: ManageBookingMessage): TextWithLinksItem[] {
  const key = 'bookingDetails.manage.unavailable';
  switch (message) {
    case ManageBookingMessage.UnavailableInApp:
      return getItems(`${key}.inApp`, [undefined, openFlyBrevanUrl]);
    case ManageBookingMessage.BrevanJauntra:
      return getItems(`${key}.brevanJauntra`, [
        undefined,
        callBrevanJauntra,
        undefined,
        mailBrevanJauntra,
        undefined,
      ]);
    case ManageBookingMessage.UpgradeDowngrade:
      return getItems(`${key}.upgradeDowngrade`, [undefined, dialCallCentre, undefined]);
    case ManageBookingMessage.TooCloseToDeparture:
      return [{ text: localize(`${key}.tooCloseToDeparture`) }];
    case ManageBookingMessage.AllOtherBookings:
      return getItems(`${key}.allOtherBookings`, EITHER_CENTRE);
  }
}

/** Their texts stand under "body1", "body2" and so on. */
const getItems = (key: string, pieces: Pieces): TextWithLinksItem[] =>
  pieces.map((action, index) => ({ text: localize(`${key}.body${index + 1}`), action }));
