/**
 * A route holds its parameters under this key, as they are, with the dates in them. Whatever writes a route as text skips a
 * symbol, so the navigator does not warn that they could not be read back.
 */
export const ROUTE_PARAMS_KEY = Symbol('given');
