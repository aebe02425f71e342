import { writeDay } from '@/model/dates';
import { TravelDocumentType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { filterOptionals, mapIfDefined } from '@/model/utilities';
import { getGenderIdentifier } from '@/model/validation';

import { updateBookingPassengerByKeyAsync } from '../passengers/bookingPassenger';
import { type CheckInPassenger, findCheckInPassenger } from './checkInPassengers';
import { type PersonalInfoForm, readPersonalInfo } from './personalInfoForm';
import { changeTravelNumber } from './travelNumbers';

const { CanadianTravelNumber, KnownTravellerNumber } = TravelDocumentType;

/** For `saveStep`. */
export function listPersonalInfoChanges(
  booking: Booking,
  passenger: CheckInPassenger,
  form: PersonalInfoForm,
) {
  const held = findCheckInPassenger(booking, passenger);
  const { middleName, knownTravellerNumber, canadianKnownTravellerNumber } = form;
  const named = { ...held, middleName, dateOfBirth: writeDateOfBirth(form) };
  return [
    changeDetails(held, form),
    changeTravelNumber(named, KnownTravellerNumber, knownTravellerNumber),
    changeTravelNumber(named, CanadianTravelNumber, canadianKnownTravellerNumber),
  ].filter(filterOptionals);
}

/** The airline has no service that changes those of a lap infant. */
function changeDetails(held: CheckInPassenger, form: PersonalInfoForm) {
  const isSame = describeDetails(readPersonalInfo(held)) === describeDetails(form);
  if (held.isInfant || isSame) return undefined;

  const { passengerKey = '', firstName: first, lastName: last } = held;
  const gender = mapIfDefined(form.gender, getGenderIdentifier);
  const body = {
    name: { first, middle: form.middleName || undefined, last },
    info: { gender, dateOfBirth: writeDateOfBirth(form) },
  };
  return () => updateBookingPassengerByKeyAsync(passengerKey, false, body);
}

const describeDetails = (form: PersonalInfoForm) =>
  JSON.stringify([form.middleName, form.gender, writeDateOfBirth(form)]);

const writeDateOfBirth = ({ dateOfBirth }: PersonalInfoForm) =>
  dateOfBirth && `${writeDay(dateOfBirth)}T00:00:00`;
