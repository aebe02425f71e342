export { type ApiError, ApiErrorType, createError, getDefaultError } from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
