/** In milliseconds. */
export const DEFAULT_API_TIMEOUT = 30000;

/** The reservation system's error codes for an account whose name or e-mail address is already taken. */
export const AGENT_NAME_EXISTS = 'nskserverAgentNameExists';
export const EXISTING_EMAIL_ERROR = 'ExistingEmailError';
