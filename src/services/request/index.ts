export {
  getHttpStatus,
  getRestErrorMessage,
  isBookingRefusal,
  isDenied,
  isOvertakenCommit,
  isRefusal,
  NoBooking,
  type RequestFailure,
  throwNavitaireError,
  throwRestError,
  throwSignUpError,
} from './failures';
export { fanOut } from './fanOut';
export { countChanges, noteChange, watchLateReads } from './freshReads';
export { persist } from './persist';
export { send } from './send';
