import { type PrimaryContactBody, primaryContactEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';

/** The contact of the session's booking, to whom the airline writes. */
export const getPrimaryContact = () =>
  read(primaryContactEndpoints.getBookingPrimaryContact, undefined);

/** Fields that `contact` lacks are deleted. */
export const replaceBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.putBookingPrimaryContact, contact);

/** Fields that `contact` lacks stay as they are. */
export const updateBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.patchBookingPrimaryContact, contact);
