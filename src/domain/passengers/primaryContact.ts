import { type PrimaryContactBody, primaryContactEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';

/** Whom the airline tells about the booking in state. */
export const getPrimaryContact = () =>
  read(primaryContactEndpoints.getBookingPrimaryContact, undefined);

/** What the new contact lacks is gone. */
export const replaceBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.putBookingPrimaryContact, contact);

/** What is not given stays. */
export const updateBookingPrimaryContactAsync = (contact: PrimaryContactBody) =>
  change(primaryContactEndpoints.patchBookingPrimaryContact, contact);
