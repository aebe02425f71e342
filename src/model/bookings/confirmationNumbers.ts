/*
 * Lists the confirmation numbers for the carriers of one or more journeys. Both exported functions
 * collect carrier codes in the order of the journeys and segments, then hand them to a shared
 * routine that names each carrier, looks up its number in the booking and leaves out repeated or
 * incomplete entries. The order of the codes is therefore the order of the list.
 */
import { BrevanCarrierCode } from '../enumerations/flights';
import { isBrevanCarrierCode } from '../flights/carriers';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';
import type { Localize } from '../utilities/localize';

/** The booking's confirmation number at a carrier. */
export interface ConfirmationNumber {
  carrierName?: string;
  confirmationNumber: string;
}

function getConfirmationNumberForCarrierCode(
  booking: Booking,
  carrierCode: string,
): string | undefined {
  const locators = booking.locators?.recordLocators ?? [];
  const carrierLocator = locators.find(({ owningSystemCode }) => owningSystemCode === carrierCode);
  if (carrierLocator?.recordCode) return carrierLocator.recordCode;
  // Without a locator of its own, the airline falls back to the booking's record locator. Another
  // carrier gets the first locator in the list, whichever system owns it, or undefined if there is
  // none.
  return isBrevanCarrierCode(carrierCode) ? booking.recordLocator : locators[0]?.recordCode;
}

/** The confirmation number at each carrier of a journey. The airline's own is always included. */
export function getConfirmationNumber(
  journey: BookingJourney,
  booking: Booking,
  localize: Localize,
): ConfirmationNumber[] {
  const carrierCodes = journey.segments.flatMap(
    ({ identifier, externalIdentifier }) =>
      externalIdentifier?.carrierCode ?? identifier?.carrierCode ?? [],
  );
  // The airline's code goes last, so its number ends the list unless one of its own flights has
  // already added it. Segments flown by AS and AS give AS, then QB.
  return listConfirmationNumbers([...carrierCodes, BrevanCarrierCode.QB], booking, localize);
}

/** The confirmation number at the first carrier of each journey. */
export function getConfirmationNumberForConnectedJourneys(
  journeys: readonly BookingJourney[],
  booking: Booking,
  localize: Localize,
): ConfirmationNumber[] {
  const carrierCodes = journeys.flatMap(
    ({ segments }) => segments[0]?.identifier?.carrierCode ?? [],
  );
  return listConfirmationNumbers(carrierCodes, booking, localize);
}

function listConfirmationNumbers(
  carrierCodes: readonly string[],
  booking: Booking,
  localize: Localize,
): ConfirmationNumber[] {
  const found: ConfirmationNumber[] = [];
  for (const carrierCode of carrierCodes) {
    const carrierName = localize(`flights.carrierCodeShort${carrierCode}`, {
      defaultValue: carrierCode,
    });
    const confirmationNumber = getConfirmationNumberForCarrierCode(booking, carrierCode);
    // Compares the name and the number instead of the code, so two codes with the same name and
    // number appear once.
    const isListed = found.some(
      entry => entry.carrierName === carrierName && entry.confirmationNumber === confirmationNumber,
    );
    if (carrierName && confirmationNumber && !isListed) {
      found.push({ carrierName, confirmationNumber });
    }
  }
  return found;
}
