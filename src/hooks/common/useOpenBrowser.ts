import { localize } from '@/localization';
import { type BrowserLink, type LocalizeOptions, NON_BREVAN_LINKS, openURL } from '@/model';
import { convertErrorToLoggerEvent, logger } from '@/services';

/** Opens a page of the table of links, in the app's language. */
function openBrowser(link: BrowserLink, values?: LocalizeOptions, inApp = true) {
  const isOfAirline = !NON_BREVAN_LINKS.includes(link);
  openURL(localize(link, values), inApp, isOfAirline).catch((error: unknown) =>
    logger.log(convertErrorToLoggerEvent('useOpenBrowser', error)),
  );
}

export const useOpenBrowser = () => openBrowser;
