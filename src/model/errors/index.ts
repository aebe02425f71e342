export {
  type ApiError,
  createError,
  convertToApiError,
  getDefaultError,
  TravellerFacingError,
} from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
