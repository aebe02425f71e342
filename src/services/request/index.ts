export {
  getHttpStatus,
  getRestErrorMessage,
  isBookingRefusal,
  isDenied,
  isRefusal,
  NoBooking,
  RequestFailed,
  type RequestFailure,
  throwNavitaireError,
  throwRestError,
  throwSignUpError,
} from './failures';
export { fanOut } from './fanOut';
export { countChanges, noteChange, watchLateReads } from './freshReads';
export { isServerFailure } from './nextStep';
export { persist } from './persist';
export { send } from './send';
