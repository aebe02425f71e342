export {
  type ApiError,
  ApiErrorType,
  createError,
  describeFailure,
  getDefaultError,
  ToldError,
} from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
