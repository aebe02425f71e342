export {
  getHttpStatus,
  getRestErrorMessage,
  isBookingRefusal,
  isDefiniteRefusal,
  isCredentialsRefusal,
  NoBooking,
  RequestFailed,
  type RequestFailure,
  throwNavitaireError,
  throwRestError,
  throwSignUpError,
} from './failures';
export { mapConcurrently } from './mapConcurrently';
export { getChangeCount, markReadsOutdated, watchLateReads } from './freshReads';
export { isServerFailure } from './retryDecision';
export { sendWithRetries } from './sendWithRetries';
export { send } from './send';
