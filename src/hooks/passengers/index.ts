export {
  createBookingAddressByKeyAsync,
  retrieveBookingPassengerByKeyAsync,
  updateBookingAddressByKeyAsync,
  updateBookingPassengerByKeyAsync,
} from './bookingPassenger';
export {
  getPrimaryContact,
  replaceBookingPrimaryContactAsync,
  updateBookingPrimaryContactAsync,
} from './primaryContact';
export {
  createInfantTravelDocument,
  createPassengerTravelDocument,
  deleteInfantTravelDocument,
  deletePassengerTravelDocument,
  patchInfantTravelDocument,
  patchPassengerTravelDocument,
} from './passengerTravelDocuments';
