export enum LanguageCode {
  EN = 'en',
  FR = 'fr',
}

export enum CountryCode {
  US = 'US',
  CA = 'CA',
}

export interface Locale {
  languageCode: LanguageCode;
  countryCode?: CountryCode;
}

export const Locales = {
  EnglishCA: { languageCode: LanguageCode.EN, countryCode: CountryCode.CA },
  EnglishUS: { languageCode: LanguageCode.EN, countryCode: CountryCode.US },
  FrenchCA: { languageCode: LanguageCode.FR, countryCode: CountryCode.CA },

  /** The culture code that the airline's services expect, like "fr-CA". */
  languageTag: ({ languageCode, countryCode }: Locale): string =>
    countryCode ? `${languageCode}-${countryCode}` : languageCode,
} as const;
