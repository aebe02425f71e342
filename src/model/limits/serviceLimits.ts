/** In milliseconds. */
export const DEFAULT_API_TIMEOUT = 30000;

/** How the reservation system refuses an account whose name or e-mail address is taken. */
export const AGENT_NAME_EXISTS = 'nskserverAgentNameExists';
export const EXISTING_EMAIL_ERROR = 'ExistingEmailError';
