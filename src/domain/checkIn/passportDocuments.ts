/*
 * Turns a filled-in passport form into the requests that bring the passenger's travel documents in
 * line with it. Nothing is sent here: each change is a function for `saveStep` to call, and a
 * document that already matches yields none. Removals also depend on the snapshot in the store,
 * which tells what was there before.
 */
import { formatIsoDay } from '@/model/dates';
import { TravelDocumentType } from '@/model/enumerations';
import type { Booking, PassengerTravelDocument } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { getCheckIn, reduxStore } from '@/state';

import { type CheckInPassenger, getCheckInPassenger } from './checkInPassengers';
import type { PassportForm } from './passportForm';
import { getDocumentRequests, getTravelNumberChange } from './travelNumbers';

/** The changes for `saveStep`. */
export function listPassportChanges(
  booking: Booking,
  passenger: CheckInPassenger,
  form: PassportForm,
) {
  // Looks the passenger up in the given booking, so that a repeated save takes into account what
  // an earlier attempt has already added.
  const current = getCheckInPassenger(booking, passenger);
  return [
    getTravelNumberChange(current, TravelDocumentType.RedressNumber, form.redressNumber),
    ...listMistakenPassportRemovals(current, form),
    getPassportChange(current, form),
  ].filter(filterOptionals);
}

/**
 * Removes a passport that was added in this check-in if the traveller has corrected its country since. Other passports are kept,
 * because a passenger may have one from each country.
 */
function listMistakenPassportRemovals(
  passenger: CheckInPassenger,
  { countryOfIssuance }: PassportForm,
) {
  const { bookingSnapshot } = getCheckIn(reduxStore.getState());
  const saved = bookingSnapshot
    ? getCheckInPassenger(bookingSnapshot.committedSnapshot, passenger).travelDocuments
    : [];
  const savedKeys = saved.map(document => document.passengerTravelDocumentKey);
  const { passengerKey = '', travelDocuments } = passenger;
  return travelDocuments.flatMap(document => {
    const { documentTypeCode, issuedByCode, passengerTravelDocumentKey: key } = document;
    // For example, if a Canadian passport was saved and an American one added since, going back to
    // `CA` removes the American one. Entering `US` does not remove the Canadian one, because its
    // key is in the snapshot.
    const isMistaken =
      documentTypeCode === TravelDocumentType.Passport &&
      issuedByCode !== countryOfIssuance &&
      !savedKeys.includes(key);
    const { remove } = getDocumentRequests(passenger);
    // A document without a key cannot be addressed, so it stays. `flatMap` drops the empty array.
    return isMistaken && key ? () => remove({ passengerKey, travelDocumentKey: key }) : [];
  });
}

function getPassportChange(passenger: CheckInPassenger, form: PassportForm) {
  const documentTypeCode = TravelDocumentType.Passport;
  const { countryOfIssuance: issuedByCode, passportNumber: number, nationality } = form;
  // Keeps only the day: noon on 2040-05-02 in UTC becomes `2040-05-02T00:00:00`.
  const expirationDate = form.expirationDate && `${formatIsoDay(form.expirationDate)}T00:00:00`;
  const { create, patch } = getDocumentRequests(passenger);
  const { passengerKey = '', dateOfBirth } = passenger;
  const { firstName: first = '', middleName: middle, lastName: last = '' } = passenger;
  const passport = { number, nationality, expirationDate, name: { first, middle, last } };
  const body = { ...passport, dateOfBirth };

  // Finds nothing if the country is new, so that a passport is created and the existing ones
  // remain.
  const current = passenger.travelDocuments.findLast(
    document =>
      document.documentTypeCode === documentTypeCode && document.issuedByCode === issuedByCode,
  );
  // The name is compared too, so a passport is also sent again after the passenger's name was
  // corrected.
  if (current && serializePassport(current) === serializePassport(passport)) return undefined;
  // Without a key there is nothing to patch, and the passport is created again.
  const travelDocumentKey = current?.passengerTravelDocumentKey;
  return travelDocumentKey
    ? () => patch({ passengerKey, travelDocumentKey, body })
    : () => create({ passengerKey, body: { documentTypeCode, issuedByCode, ...body } });
}

/** For comparing passports. Ignores the time of day at which they expire. */
const serializePassport = ({
  number,
  nationality,
  expirationDate,
  name: { first, middle, last },
}: Pick<PassengerTravelDocument, 'number' | 'nationality' | 'expirationDate' | 'name'>) =>
  [number, nationality, expirationDate?.slice(0, 10), first, middle, last].join('\n');
