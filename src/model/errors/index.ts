export {
  type ApiError,
  convertToApiError,
  createError,
  getDefaultError,
  TravellerFacingError,
} from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
