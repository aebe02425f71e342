import { localize, type TextKey } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { SeatFareType } from '@/model/enumerations';

export interface SeatButtonData {
  /** The row and the letter, such as "4C". */
  seatNumber: string;
  seatFareType?: SeatFareType;
  /** The price for the selected passenger. */
  price?: number;
  /** The passenger for whom this seat is chosen, if there is one. The names may be empty. */
  passengerFirstName?: string;
  passengerLastName?: string;
  isAvailable?: boolean;
  /** The airline has assigned this seat to a passenger who cannot choose one. */
  isSSRAssigned?: boolean;
  /** The airline assigns the seat of the selected passenger, so no seat can be chosen. */
  wasSSRAssigned?: boolean;
  isWindowSeat?: boolean;
  isLastAvailableSeat?: boolean;
}

export const hasPassenger = ({ passengerFirstName, passengerLastName }: SeatButtonData) =>
  passengerFirstName !== undefined && passengerLastName !== undefined;

/** Whether the map shows the details of the seat. If not, it only shows that the seat is unavailable. */
export const isShownAsSeat = ({ isAvailable = true, wasSSRAssigned = false }: SeatButtonData) =>
  isAvailable || wasSSRAssigned;

/** The text on the seat: the passenger's initials, the seat number or the price. */
export function getSeatText(seat: SeatButtonData): string {
  if (hasPassenger(seat))
    return getInitial(seat.passengerFirstName) + getInitial(seat.passengerLastName);
  return seat.wasSSRAssigned ? seat.seatNumber : getPriceText(seat);
}

const getInitial = (name = '') => name.slice(0, 1).toUpperCase();

const getPriceText = ({ price }: SeatButtonData) =>
  price === undefined
    ? ''
    : formatAmount({ amount: price, currencyVariant: AmountCurrencyVariant.DollarSign });

const FARES: Record<SeatFareType, TextKey> = {
  [SeatFareType.Reserve]: 'seatSelectionButton.available.fare.reserve',
  [SeatFareType.Amplo]: 'seatSelectionButton.available.fare.amplo',
  [SeatFareType.Classic]: 'seatSelectionButton.available.fare.classic',
};

/** Read out by screen readers. */
export function getSeatLabel(seat: SeatButtonData): string {
  const { seatNumber, seatFareType, isWindowSeat, isSSRAssigned, isLastAvailableSeat } = seat;
  if (!isShownAsSeat(seat)) {
    return localize('seatSelectionButton.unavailable.accessibilityLabel', { seatNumber });
  }
  const getLabelPart = (part: 'window' | 'aisle' | 'assigned' | 'selected' | 'last') =>
    localize(`seatSelectionButton.available.${part}`);
  return localize('seatSelectionButton.available.accessibilityLabel', {
    seatNumber,
    text: getPassengerOrPrice(seat),
    seatFare: seatFareType === undefined ? '' : localize(FARES[seatFareType]),
    location: getLabelPart(isWindowSeat ? 'window' : 'aisle'),
    state: hasPassenger(seat) ? getLabelPart(isSSRAssigned ? 'assigned' : 'selected') : '',
    seatInfo: isLastAvailableSeat ? getLabelPart('last') : '',
  });
}

function getPassengerOrPrice(seat: SeatButtonData): string {
  if (hasPassenger(seat)) return `${seat.passengerFirstName} ${seat.passengerLastName}`;
  return seat.wasSSRAssigned ? '' : getPriceText(seat);
}
