const NAME_LETTER = String.raw`a-zA-Z\u00A0-\uD7FF\uF900-\uFDCF\uFDF0-\uFFEF`;

export const NAME_REGEX = new RegExp(String.raw`^[${NAME_LETTER}][${NAME_LETTER}&'. \\-]*$`);
export const PHONE_NUMBER_REGEX = /^\d{10}$/;
/** 8 to 16 characters with a capital letter, a digit and no space. */
export const PASSWORD_REGEX = /^(?!.* )(?=.*[A-Z])(?=.*\d).{8,16}$/;

export const PASSPORT_NUMBER_CA_POLICY = /^[a-zA-Z]([a-zA-Z][0-9]{6,7}|[0-9]{6}[a-zA-Z]{2})$/;
export const PASSPORT_NUMBER_US_POLICY = /^[a-zA-Z0-9]{0,1}[0-9]{8}$/;
export const TRAVELLER_NUMBER_POLICY = /^[0-9a-zA-Z]{9,10}$/;
export const CANADIAN_TRAVELLER_NUMBER_POLICY = /^CAN[a-zA-Z0-9]{10}$/;
export const REDRESS_NUMBER_POLICY = /^[0-9]{7}$/;

export const POSTAL_CODE_CA_POLICY =
  /^[ABCEGHJ-NPRSTVXY]{1}[0-9]{1}[ABCEGHJ-NPRSTV-Z]{1}[ ]*[0-9]{1}[ABCEGHJ-NPRSTV-Z]{1}[0-9]{1}$/i;
export const POSTAL_CODE_US_POLICY = /^([0-9]){5}(([ ]|[-])?([0-9]){4})?$/;

export const AMEX_CARD_NUMBER = /^3[47][0-9]{13}$/;
export const VISA_CARD_NUMBER = /^4[0-9]{12}(?:[0-9]{3}){0,2}$/;
export const MAESTRO_CARD_NUMBER_VARIATION_1 = /^(?:5[06-8])[0-9]{10,17}$/;
export const MAESTRO_CARD_NUMBER_VARIATION_2 = /^6[0-9]{11,18}$/;
export const MASTER_CARD_CARD_NUMBER_VARIATION_1 = /^(?:5[1-5][0-9]{2})[0-9]{12}$/;
export const MASTER_CARD_NUMBER_VARIATION_2 =
  /^(?:222[1-9]|22[3-9][0-9]|2[3-6][0-9]{2}|27[01][0-9]|2720)[0-9]{12}$/;
export const DISCOVER_CARD_NUMBER_VARIATION_1 = /^(?:64[4-9])[0-9]{13}$/;
export const DISCOVER_CARD_NUMBER_VARIATION_2 = /^6011[0-9]{12}$/;
export const DISCOVER_CARD_NUMBER_VARIATION_3 = /^65[0-9]{14}$/;
export const DISCOVER_CARD_NUMBER_VARIATION_4 =
  /^(?:62212[6-9]|6221[3-9][0-9]|622[2-8][0-9][0-9]|6229[0-1][0-9]|62292[0-5])[0-9]{10}$/;
export const VALID_CARD_CVV = /^([0-9]{3})$/;

/** A card's expiry date, also while it is being typed: its month, a divider, and up to two digits of the year. */
export const MONTH_YEAR_REGEX = /^(0?(?:[1-9]|$)|1(?:[0-2]|$))([/\-., ]|$)?((?:\d|$){2})$/;

/** Finds the year, month and day at the start of a flight reference, and the carrier and flight number at its end. */
export const FLIGHT_REFERENCE_SELL_KEY_REGEX =
  /^([0-9]{4})([0-9]{2})([0-9]{2}).*?([a-zA-Z]{2}|[a-zA-Z]{1}[0-9]?) ?([0-9]+)$/;

/** Joins the values of an enumeration into a pattern that matches any of them. */
export const REGEX_ENUM_DIVIDER = '|';

/** The characters to remove, so that only the digits of a text are left, or only its letters and digits. */
export const NON_NUMERIC_REGEX = /[^0-9]/g;
export const ALPHANUMERIC_REGEX = /[^A-Za-z0-9]/g;
