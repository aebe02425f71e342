export { type CheckInPassenger, populatePassengersForSelection } from './checkInPassengers';
export { fillContact, isContactSaved, saveContact } from './contactDetails';
export {
  type DestinationAddress,
  fillDestinationAddress,
  listDestinationChanges,
} from './destinationAddress';
export { endForgottenCheckIn } from './endForgottenCheckIn';
export { exitCheckIn, giveUpCheckIn } from './exitCheckIn';
export { finishCheckIn, type Selectee } from './finishCheckIn';
export { hasCheckedAnybodyIn, openAfterCheckIn } from './openAfterCheckIn';
export { openCheckIn } from './openCheckIn';
export { listPassportChanges } from './passportDocuments';
export { COUNTRIES_OF_ISSUANCE, fillPassportForm, findPassportErrors } from './passportForm';
export { listPersonalInfoChanges } from './personalInfo';
export { fillPersonalInfoForm, findPersonalInfoErrors } from './personalInfoForm';
export { returnToFirstStep } from './returnToFirstStep';
export { seatEverybody } from './seating';
export { selectPassengers } from './selectPassengers';
export { type ListChanges, saveStep } from './saveStep';
export { type CheckInStep, describeStep, openNextStep, openPreviousStep } from './steps';
export { CANADIAN_TRAVELLER_NUMBER_PREFIX } from './travelNumbers';
export { loadTripExtras } from './tripExtras';
export { hasAnythingToLose, withCheckInBooking } from './withCheckInBooking';
