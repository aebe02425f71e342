/** The phone's time zone, for example "America/Toronto". */
export const readTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
