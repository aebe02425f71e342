export { generateCssFontFace } from './generateCssFontFace';
export { getPreviousRoute } from './getPreviousRoute';
export { arrayDifference, arrayMax, arraySum, chunks, filterOptionals, groupBy } from './lists';
export type { LocalizeOptions } from './localize';
export { closePage, dialIfPossible, openMailURL, openPhoneURL, openURL } from './openAddress';
export type { PickerOption } from './pickerOption';
export {
  accessibleAbbreviation,
  apiStringToBoolean,
  capitalized,
  normalizeForSearch,
  removeHTML,
  removeWhitepaces,
  separateWords,
} from './texts';
export {
  isNullOrUndefinedOrEmptyObject,
  mapIfDefined,
  mapRecordValues,
  noop,
  sleep,
} from './values';
export { withOpacity } from './withOpacity';
export { xmlToJSON } from './xmlToJSON';
