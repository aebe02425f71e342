import type { TextWithLinksItem } from '@/components';
import { ChangeFlightDisabledModal, ManageBookingMessage } from '@/domain/bookingDetails';
import { dialCallCentre, openBrowser } from '@/domain/common';
import { localize } from '@/localization';
import {
  BREVAN_JAUNTRA_INFO_MAIL,
  BREVAN_JAUNTRA_PHONE_NUMBER,
  BrowserLink,
  CALL_CENTRE_SECONDARY_PHONE_NUMBER,
  FLYBREVAN_GROUPS_MAIL,
} from '@/model/limits';
import { openMailURL, openPhoneURL } from '@/model/utilities';

const dialSecondaryCallCentre = () => void openPhoneURL(CALL_CENTRE_SECONDARY_PHONE_NUMBER);
export const callBrevanJauntra = () => void openPhoneURL(BREVAN_JAUNTRA_PHONE_NUMBER);
const mailBrevanJauntra = () => void openMailURL(BREVAN_JAUNTRA_INFO_MAIL);
const mailFlybrevanGroups = () => void openMailURL(FLYBREVAN_GROUPS_MAIL);
const openFlyBrevanUrl = () => openBrowser(BrowserLink.FlyBrevan);

/** One entry for each text of a paragraph. A text with an action is a link. */
type LinkActions = readonly ((() => void) | undefined)[];

const CALL_CENTRE_LINKS: LinkActions = [
  undefined,
  dialCallCentre,
  undefined,
  dialSecondaryCallCentre,
  undefined,
];

const CHANGE_RESTRICTIONS: Record<
  ChangeFlightDisabledModal,
  { key: string; linkActions?: LinkActions }
> = {
  [ChangeFlightDisabledModal.QBCodeShare]: { key: 'QBCodeShare', linkActions: CALL_CENTRE_LINKS },
  [ChangeFlightDisabledModal.TravelAgencyBooking]: { key: 'travelAgencyBooking' },
  [ChangeFlightDisabledModal.OABooking]: { key: 'OABooking' },
  [ChangeFlightDisabledModal.RebookingFlight]: { key: 'rebookingFlight' },
  [ChangeFlightDisabledModal.BasicFareBooking]: { key: 'basicFareBooking' },
  [ChangeFlightDisabledModal.GroupBooking]: {
    key: 'groupBooking',
    linkActions: [undefined, mailFlybrevanGroups, undefined],
  },
  [ChangeFlightDisabledModal.LoginToCancel]: { key: 'loginToCancel' },
  [ChangeFlightDisabledModal.RestrictedSSR]: {
    key: 'restrictedSSR',
    linkActions: CALL_CENTRE_LINKS,
  },
  [ChangeFlightDisabledModal.TooCloseToDeparture]: { key: 'tooCloseToDeparture' },
  [ChangeFlightDisabledModal.StaffTravelBooking]: {
    key: 'staffTravelBooking',
    linkActions: [undefined, openFlyBrevanUrl],
  },
};

/** Explains why flights cannot be changed in the app. Some texts contain links for changing them elsewhere. */
export function getChangeFlightRestriction(reason: ChangeFlightDisabledModal | undefined) {
  if (reason === undefined) {
    return {
      title: localize('bookingDetails.manage.changeFlight'),
      items: [{ text: localize('bookingDetails.unavailable.label') }],
    };
  }
  const { key, linkActions } = CHANGE_RESTRICTIONS[reason];
  const explanation = `bookingDetails.changeFlightRestrictions.${key}`;
  return {
    title: localize(`${explanation}.title`),
    items: linkActions
      ? getItems(explanation, linkActions)
      : [{ text: localize(`${explanation}.body`) }],
  };
}

/** The message about options that a booking does not have. */
export function getMissingOptionsNote(message: ManageBookingMessage): TextWithLinksItem[] {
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
      return getItems(`${key}.allOtherBookings`, CALL_CENTRE_LINKS);
  }
}

/** The keys of the texts end in "body1", "body2" and so on. */
const getItems = (key: string, linkActions: LinkActions): TextWithLinksItem[] =>
  linkActions.map((action, index) => ({ text: localize(`${key}.body${index + 1}`), action }));
