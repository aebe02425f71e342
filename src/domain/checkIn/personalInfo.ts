import { formatIsoDay } from '@/model/dates';
import { TravelDocumentType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { filterOptionals, mapIfDefined } from '@/model/utilities';
import { getGenderIdentifier } from '@/model/validation';

import { updateBookingPassengerByKeyAsync } from '../passengers/bookingPassenger';
import { type CheckInPassenger, getCheckInPassenger } from './checkInPassengers';
import { getPersonalInfo, type PersonalInfoForm } from './personalInfoForm';
import { getTravelNumberChange } from './travelNumbers';

const { CanadianTravelNumber, KnownTravellerNumber } = TravelDocumentType;

/** The changes for `saveStep`. */
export function listPersonalInfoChanges(
  booking: Booking,
  passenger: CheckInPassenger,
  form: PersonalInfoForm,
) {
  const current = getCheckInPassenger(booking, passenger);
  const { middleName, knownTravellerNumber, canadianKnownTravellerNumber } = form;
  const named = { ...current, middleName, dateOfBirth: formatDateOfBirth(form) };
  return [
    getDetailsChange(current, form),
    getTravelNumberChange(named, KnownTravellerNumber, knownTravellerNumber),
    getTravelNumberChange(named, CanadianTravelNumber, canadianKnownTravellerNumber),
  ].filter(filterOptionals);
}

/** Undefined for a lap infant, because the airline has no service for changing an infant's details. */
function getDetailsChange(current: CheckInPassenger, form: PersonalInfoForm) {
  const isSame = serializeDetails(getPersonalInfo(current)) === serializeDetails(form);
  if (current.isInfant || isSame) return undefined;

  const { passengerKey = '', firstName: first, lastName: last } = current;
  const gender = mapIfDefined(form.gender, getGenderIdentifier);
  const body = {
    name: { first, middle: form.middleName || undefined, last },
    info: { gender, dateOfBirth: formatDateOfBirth(form) },
  };
  return () => updateBookingPassengerByKeyAsync(passengerKey, false, body);
}

/**
 * Decides whether the details have changed. If a field of the form is missing here, a change to this field alone is never sent.
 */
const serializeDetails = (form: PersonalInfoForm) =>
  JSON.stringify([form.middleName, form.gender, formatDateOfBirth(form)]);

const formatDateOfBirth = ({ dateOfBirth }: PersonalInfoForm) =>
  dateOfBirth && `${formatIsoDay(dateOfBirth)}T00:00:00`;
