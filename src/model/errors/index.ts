export {
  type ApiError,
  createError,
  describeFailure,
  getDefaultError,
  ToldError,
} from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
