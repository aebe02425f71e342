export { type ApiError, ApiErrorType, createError, getDefaultError, ToldError } from './apiError';
export { NavitaireAggregateApiError, NavitaireApiError } from './navitaireErrors';
