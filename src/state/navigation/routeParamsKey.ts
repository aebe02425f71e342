/**
 * A route contains its parameters under this key, unchanged. Serialization skips symbols, so the navigator does not warn about
 * parameters that it could not restore, such as dates.
 */
export const ROUTE_PARAMS_KEY = Symbol('given');
