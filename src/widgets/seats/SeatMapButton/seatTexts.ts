import { localize, type TextKey } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { SeatFareType } from '@/model/enumerations';

export interface SeatButtonData {
  /** Row and letter. */
  seatNumber: string;
  seatFareType?: SeatFareType;
  /** For the passenger who is being seated. */
  price?: number;
  /** Of whoever holds the seat. An empty name is one, too. */
  passengerFirstName?: string;
  passengerLastName?: string;
  isAvailable?: boolean;
  /** The airline assigns its holder's seat. */
  isSSRAssigned?: boolean;
  /** The airline assigns the seat of the passenger who is being seated: the map is only to be looked at. */
  wasSSRAssigned?: boolean;
  isWindowSeat?: boolean;
  isLastAvailableSeat?: boolean;
}

export const hasPassenger = ({ passengerFirstName, passengerLastName }: SeatButtonData) =>
  passengerFirstName !== undefined && passengerLastName !== undefined;

/** Otherwise the map only says that it is taken. */
export const isShownAsSeat = ({ isAvailable = true, wasSSRAssigned = false }: SeatButtonData) =>
  isAvailable || wasSSRAssigned;

/** What stands on the seat. */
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

/** What a screen reader says. */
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
