import { LanguageCode } from '@/model/enumerations';
import { settings } from '@/platform/settings';

const { phoneNumbers, mailboxes, hosts, stores } = settings;

/** The values of placeholders such as "phone.callCentre" and "host.airline". */
const GROUPS: Record<string, Record<string, string>> = {
  phone: phoneNumbers,
  mail: mailboxes,
  host: { ...hosts, airlineSpoken: hosts.airline.replace('flybrevan', 'fly brevan') },
  store: stores,
};

export function findSettingText(placeholder: string, language: LanguageCode): string | undefined {
  const [group = '', name = ''] = placeholder.split('.');
  const value = GROUPS[group]?.[name];
  return value && group === 'phone' ? formatPhoneNumber(value, language) : value;
}

/**
 * Writes 1-800-555-0100 in English and 1 800-555-0100 in French, or a local number without the 1. The number cannot break across
 * lines.
 */
function formatPhoneNumber(digits: string, language: LanguageCode): string {
  const written = digits.replace(/^(\d?)(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3-$4').replace(/^-/, '');
  const inLanguage = language === LanguageCode.FR ? written.replace('-', '\u00a0') : written;
  return inLanguage.replaceAll('-', '\u2011');
}
