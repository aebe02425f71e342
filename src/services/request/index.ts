export {
  getHttpStatus,
  getRestErrorMessage,
  isBookingRefusal,
  isCredentialsRefusal,
  isDefiniteRefusal,
  NoBooking,
  RequestFailed,
  type RequestFailure,
  throwNavitaireError,
  throwRestError,
  throwSignUpError,
} from './failures';
export { getChangeCount, markReadsOutdated, watchLateReads } from './freshReads';
export { mapConcurrently } from './mapConcurrently';
export { isServerFailure } from './retryDecision';
export { send } from './send';
export { sendWithRetries } from './sendWithRetries';
