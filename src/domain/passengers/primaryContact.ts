import { type PrimaryContactBody, primaryContactEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';

/** The contact of the session's booking, to whom the airline writes. */
export const getPrimaryContact = () =>
  read(primaryContactEndpoints.getBookingPrimaryContact, undefined);

/** Deletes the fields that the new contact lacks. */
export const replaceBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.putBookingPrimaryContact, contact);

/** Keeps the fields that are not given. */
export const updateBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.patchBookingPrimaryContact, contact);
