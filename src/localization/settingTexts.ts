import { LanguageCode } from '@/model/enumerations';
import { settings } from '@/platform/settings';

const { phoneNumbers, mailboxes, hosts, stores } = settings;

/** What texts call by names like "phone.callCentre" and "host.airline". */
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

/** 1-800-555-0100 in English, 1 800-555-0100 in French; local numbers alike, without the 1. No line breaks inside. */
function formatPhoneNumber(digits: string, language: LanguageCode): string {
  const written = digits.replace(/^(\d?)(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3-$4').replace(/^-/, '');
  const inLanguage = language === LanguageCode.FR ? written.replace('-', '\u00a0') : written;
  return inLanguage.replaceAll('-', '\u2011');
}
