import { signOfAmount } from '@/model/amounts';
import {
  getProductClass,
  getTimeUntilDeparture,
  isBalanceDue,
  isBrevanReserveCertificateBooking,
} from '@/model/bookings';
import {
  CHANGE_FLIGHT_DISABLED_SSRS,
  CONFIRMED_STAFF_FARES,
  PASS_FARES,
  STAFF_FARES,
  StaffTravelProductClasses,
} from '@/model/codes';
import { FlightStatus } from '@/model/enumerations';
import type {
  AccessRules,
  Booking,
  BusinessRulesByRecordLocator,
  JourneyRules,
  ShoppingCart,
  UserTrip,
} from '@/model/records';

/** Why flights cannot be changed in the app. */
export enum ChangeFlightDisabledModal {
  QBCodeShare = 0,
  TravelAgencyBooking = 1,
  OABooking = 2,
  RebookingFlight = 3,
  BasicFareBooking = 4,
  GroupBooking = 5,
  LoginToCancel = 6,
  RestrictedSSR = 7,
  TooCloseToDeparture = 8,
  StaffTravelBooking = 9,
}

/** Why seats and bags cannot be changed in the app. */
export enum ChangeSeatsBagDisabledModal {
  NotCheckIn = 0,
  StaffTravelBooking = 1,
}

/** The message that is shown instead of the options, or above them. */
export enum ManageBookingMessage {
  UnavailableInApp = 0,
  /** Booked as part of a holiday. */
  BrevanJauntra = 1,
  UpgradeDowngrade = 2,
  TooCloseToDeparture = 3,
  AllOtherBookings = 4,
}

/** What the traveller can change in a booking, and why they cannot change the rest. */
interface ManageOptions {
  /** Whether the options for seats and bags are shown. */
  isManageBookingAvailable: boolean;
  isChangeFlightVisible: boolean;
  isChangeFlightEnabled: boolean;
  changeFlightDisabledModal?: ChangeFlightDisabledModal;
  isSeatsEnabled: boolean;
  isBagEnabled: boolean;
  seatsBagDisabledModal: ChangeSeatsBagDisabledModal;
  manageBookingInfoMessage?: ManageBookingMessage;
}

export interface ManagedTrip {
  /** The trip that is shown. */
  trip: UserTrip;
  status?: FlightStatus;
  isFlyingIn24Hours: boolean;
  isPastCutOff: boolean;
  businessRules?: BusinessRulesByRecordLocator;
  journeyRules?: JourneyRules;
  /** Whether any trip of the booking is known to be cancelled, shown or not. */
  isAnyCancelled: boolean;
  cart?: ShoppingCart;
  /** The signed-in member's number. Undefined for a guest. */
  customerNumber?: string;
  isNetworkConnected?: boolean;
}

export function getManageOptions(managed: ManagedTrip): ManageOptions {
  const { trip, journeyRules, status, isAnyCancelled } = managed;
  const isConnected = managed.isNetworkConnected === true;
  const rules: Partial<AccessRules> = managed.businessRules?.result.accessRules ?? {};
  const productClass = getProductClass(trip.journey) ?? '';
  const isStaffFare = STAFF_FARES.includes(productClass);
  const seatsBagDisabledModal = isStaffFare
    ? ChangeSeatsBagDisabledModal.StaffTravelBooking
    : ChangeSeatsBagDisabledModal.NotCheckIn;

  if (status === FlightStatus.Completed || journeyRules?.isInterline) {
    const options = { ...NO_OPTIONS, seatsBagDisabledModal };
    return { ...options, manageBookingInfoMessage: getManageMessage(managed, options) };
  }

  const isManageBookingAvailable = hasRestrictedSsr(trip.booking) || canManageInApp(managed, rules);
  const { mustSignIn, canChangeFlight } = getFlightChangeAccess(managed, rules, productClass);
  const isChangeFlightVisible =
    !managed.businessRules ||
    isManageBookingAvailable ||
    isAnyCancelled ||
    canChangeFlight ||
    rules.showUpgradeDowngrade === true;

  const options = {
    isManageBookingAvailable,
    isChangeFlightVisible,
    isChangeFlightEnabled: isConnected && canChangeFlight,
    isSeatsEnabled: isConnected && rules.canChangeSeat === true && !rules.showSeatWarningMessage,
    isBagEnabled: isConnected && rules.canChangeBag === true && canAddBags(managed),
    seatsBagDisabledModal,
  };
  return {
    ...options,
    changeFlightDisabledModal: isChangeFlightVisible
      ? getChangeFlightDisabledModal(managed, rules, { mustSignIn, isStaffFare })
      : undefined,
    manageBookingInfoMessage: getManageMessage(managed, options),
  };
}

const NO_OPTIONS = {
  isManageBookingAvailable: false,
  isChangeFlightVisible: false,
  isChangeFlightEnabled: false,
  isSeatsEnabled: false,
  isBagEnabled: false,
};

function canManageInApp(
  { journeyRules, isAnyCancelled, trip, cart }: ManagedTrip,
  rules: Partial<AccessRules>,
): boolean {
  // Extras that were just added can still be paid in the app. For any other debt, the traveller has to see an agent.
  const mustSeeAgent = owesMoney(trip.booking) && cart?.hasShoppingCartJourneys === false;
  return !(
    rules.showContactBrevanJauntra ||
    rules.showUpgradeDowngrade ||
    rules.showContactCallCenter ||
    isAnyCancelled ||
    mustSeeAgent ||
    journeyRules?.isCodeShare
  );
}

/** The airline's rules are for the whole booking, and may allow bags only for the return trip. So this checks the shown trip. */
function canAddBags({ trip, journeyRules, isPastCutOff }: ManagedTrip): boolean {
  const [secondsLeft] = getTimeUntilDeparture(trip);
  const isOurs =
    !journeyRules?.isCodeShare || (journeyRules.isQBTicketed && journeyRules.firstFlightIsQB);
  return isOurs && !isPastCutOff && secondsLeft > 0;
}

/** Staff fares, passes and points belong to a member. Only a signed-in member who is a passenger can change these flights. */
function getFlightChangeAccess(
  { trip, customerNumber, isAnyCancelled }: ManagedTrip,
  rules: Partial<AccessRules>,
  productClass: string,
) {
  const { booking } = trip;
  const isStaffFare = STAFF_FARES.includes(productClass);
  const isMembersOwn =
    isStaffFare || PASS_FARES.includes(productClass) || !!booking.breakdown?.totalPoints;

  if (!isMembersOwn) {
    const isAllowed = rules.canChangeFlight || rules.canCancelFlight;
    const canChangeFlight = !!isAllowed && !isAnyCancelled && !hasRestrictedSsr(booking);
    return { mustSignIn: false, canChangeFlight };
  }
  const isOnBoard =
    !!customerNumber && booking.passengers.some(it => it.customerNumber === customerNumber);
  if (!isOnBoard) {
    const mustSignIn = !FARES_WITHOUT_SIGN_IN_PROMPT.includes(productClass);
    return { mustSignIn, canChangeFlight: false };
  }
  const canChangeFlight = isStaffFare
    ? CONFIRMED_STAFF_FARES.includes(productClass)
    : !isAnyCancelled;
  return { mustSignIn: false, canChangeFlight };
}

const FARES_WITHOUT_SIGN_IN_PROMPT: readonly string[] = [
  StaffTravelProductClasses.JumpSeat,
  StaffTravelProductClasses.Leisure,
];

function getChangeFlightDisabledModal(
  { journeyRules, isAnyCancelled, trip }: ManagedTrip,
  rules: Partial<AccessRules>,
  { mustSignIn, isStaffFare }: { mustSignIn: boolean; isStaffFare: boolean },
): ChangeFlightDisabledModal | undefined {
  if (journeyRules?.isCodeShare) {
    if (journeyRules.isQBTicketed) return ChangeFlightDisabledModal.QBCodeShare;
    return rules.showContactTravelAgency
      ? ChangeFlightDisabledModal.TravelAgencyBooking
      : ChangeFlightDisabledModal.OABooking;
  }
  if (isAnyCancelled) return ChangeFlightDisabledModal.RebookingFlight;
  if (rules.showBasicFareMessage) return ChangeFlightDisabledModal.BasicFareBooking;
  if (rules.showContactTravelAgency) return ChangeFlightDisabledModal.TravelAgencyBooking;
  if (rules.showContactGroups) return ChangeFlightDisabledModal.GroupBooking;
  if (mustSignIn) return ChangeFlightDisabledModal.LoginToCancel;
  if (hasRestrictedSsr(trip.booking)) return ChangeFlightDisabledModal.RestrictedSSR;
  if (isStaffFare) return ChangeFlightDisabledModal.StaffTravelBooking;
  if (rules.showChangeUnavailable) return ChangeFlightDisabledModal.TooCloseToDeparture;
  return undefined;
}

function getManageMessage(
  { status, journeyRules, trip, businessRules, isFlyingIn24Hours, isPastCutOff }: ManagedTrip,
  { isManageBookingAvailable, isChangeFlightVisible }: typeof NO_OPTIONS,
): ManageBookingMessage | undefined {
  const rules = businessRules?.result.accessRules;
  if (status === FlightStatus.Completed || owesMoney(trip.booking)) return undefined;
  if (journeyRules?.isInterline || isBrevanReserveCertificateBooking(trip.booking)) {
    return ManageBookingMessage.UnavailableInApp;
  }
  if (rules?.showContactBrevanJauntra) return ManageBookingMessage.BrevanJauntra;
  if (rules?.showUpgradeDowngrade) return ManageBookingMessage.UpgradeDowngrade;
  if (isManageBookingAvailable || isChangeFlightVisible) return undefined;
  return isFlyingIn24Hours && isPastCutOff
    ? ManageBookingMessage.TooCloseToDeparture
    : ManageBookingMessage.AllOtherBookings;
}

/** Whether money is due now, or will be due once pending payments and refunds are processed. */
const owesMoney = (booking: Booking): boolean =>
  isBalanceDue(booking) || signOfAmount(booking.breakdown?.authorizedBalanceDue ?? 0) > 0;

const hasRestrictedSsr = (booking: Booking) => holdsSsr(booking, CHANGE_FLIGHT_DISABLED_SSRS);

export const holdsSsr = ({ journeys }: Booking, codes: readonly string[]): boolean =>
  journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ passengerSegment }) => passengerSegment)
    .some(({ ssrs }) => ssrs.some(({ ssrCode = '' }) => codes.includes(ssrCode)));
