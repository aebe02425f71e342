import { Gender, Language, NavitairePhoneType } from '../enumerations/passengers';
import type { Localize } from '../utilities/localize';
import type { PickerOption } from '../utilities/pickerOption';

export function getGenders(localize: Localize): PickerOption<Gender>[] {
  return [
    { label: localize('genders.female'), value: Gender.Female },
    { label: localize('genders.male'), value: Gender.Male },
    { label: localize('genders.other'), value: Gender.XX },
  ];
}

export function getLanguages(localize: Localize): PickerOption<Language>[] {
  return [
    { label: localize('accountInformation.language.english'), value: Language.English },
    { label: localize('accountInformation.language.french'), value: Language.French },
  ];
}

export function getPhoneTypes(localize: Localize): PickerOption<NavitairePhoneType>[] {
  return [
    { label: localize('accountInformation.phone.mobile'), value: NavitairePhoneType.Mobile },
    { label: localize('accountInformation.phone.home'), value: NavitairePhoneType.Home },
    { label: localize('accountInformation.phone.work'), value: NavitairePhoneType.Work },
  ];
}

/** The reservation system's number for a gender. It requires one, so an unknown gender is sent as 1, like `Male`. */
export function getGenderIdentifier(gender: Gender | undefined): number {
  switch (gender) {
    case Gender.Female:
      return 2;
    case Gender.XX:
      return 0;
    default:
      return 1;
  }
}

/** Undefined for a language that the app does not support, so that the member's preference is not overwritten. */
export function getPreferredCultureCode(language: Language | undefined): string | undefined {
  switch (language) {
    case Language.English:
      return 'en-CA';
    case Language.French:
      return 'fr-CA';
    default:
      return undefined;
  }
}

/** "1234567890" becomes "123 456 7890". */
export function getFormattedQuiloraNumber(memberNumber: string): string {
  return memberNumber.replace(/(\d{3})(\d{3})(\d{4})/, '$1\u00a0$2\u00a0$3');
}
