export { type CheckInPassenger, populatePassengersForSelection } from './checkInPassengers';
export { getInitialContact, isContactSaved, saveContact } from './contactDetails';
export {
  type DestinationAddress,
  getInitialDestinationAddress,
  listDestinationChanges,
} from './destinationAddress';
export { endAbandonedCheckIn } from './endAbandonedCheckIn';
export { exitCheckIn, discardCheckIn } from './exitCheckIn';
export { finishCheckIn, type Selectee } from './finishCheckIn';
export { isAnySelectedPassengerCheckedIn, openAfterCheckIn } from './openAfterCheckIn';
export { openCheckIn } from './openCheckIn';
export { listPassportChanges } from './passportDocuments';
export { COUNTRIES_OF_ISSUANCE, getInitialPassportForm, findPassportErrors } from './passportForm';
export { listPersonalInfoChanges } from './personalInfo';
export { getInitialPersonalInfoForm, findPersonalInfoErrors } from './personalInfoForm';
export { returnToFirstStep } from './returnToFirstStep';
export { ensureAllHaveSeats } from './seating';
export { selectPassengers } from './selectPassengers';
export { type ListChanges, saveStep } from './saveStep';
export {
  type CheckInStep,
  getStepData,
  openNextStep,
  openPreviousStep,
  STEP_SCREENS,
} from './steps';
export { CANADIAN_TRAVELLER_NUMBER_PREFIX } from './travelNumbers';
export { loadTripExtras } from './tripExtras';
export { isExitConfirmationNeeded, withCheckInBooking } from './withCheckInBooking';
