/*
 * Opens a localized link, inside the app by default, and logs a failure instead of passing it to
 * the caller.
 */
import { localize } from '@/localization';
import { type BrowserLink, NON_BREVAN_LINKS } from '@/model/limits';
import { type LocalizeOptions, openURL } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/** Opens the link's page in the app's language. */
export function openBrowser(link: BrowserLink, values?: LocalizeOptions, inApp = true) {
  // Links outside `NON_BREVAN_LINKS` count as the airline's own.
  const isOfAirline = !NON_BREVAN_LINKS.includes(link);
  openURL(localize(link, values), inApp, isOfAirline).catch((error: unknown) =>
    logger.log(convertErrorToLoggerEvent('openBrowser', error)),
  );
}
