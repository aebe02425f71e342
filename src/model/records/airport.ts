import { CachePropertyType as Type, listOf, optionalListOf, record, type RecordOf } from './record';

/** A text and its language, "en" or "fr". */
export const localizedValue = record('LocalizedValue', {
  lang: Type.String,
  value: Type.String,
});
export interface LocalizedValue extends RecordOf<typeof localizedValue> {}

export const airportCountry = record('AirportCountry', {
  countryName: Type.String,
});
export interface AirportCountry extends RecordOf<typeof airportCountry> {}

export const airportCity = record('AirportCity', {
  names: listOf(localizedValue),
});
export interface AirportCity extends RecordOf<typeof airportCity> {}

export const airportName = record('AirportName', {
  name: Type.String,
  longName: Type.String,
  lang: Type.String,
});
export interface AirportName extends RecordOf<typeof airportName> {}

export const airportCarrier = record('AirportCarrier', {
  /** The carrier's code. */
  value: Type.String,
});
export interface AirportCarrier extends RecordOf<typeof airportCarrier> {}

export const airportTerminal = record('AirportTerminal', {
  carrierCode: Type.OptionalString,
  value: Type.OptionalString,
});
export interface AirportTerminal extends RecordOf<typeof airportTerminal> {}

export const airportSecurityGate = record('AirportSecurityGate', {
  destination: Type.String,
  value: Type.String,
});
export interface AirportSecurityGate extends RecordOf<typeof airportSecurityGate> {}

export const airport = record('Airport', {
  iataCode: Type.String,
  active: Type.Bool,
  countries: listOf(airportCountry),
  cities: optionalListOf(airportCity),
  airportNames: listOf(airportName),
  carriers: listOf(airportCarrier),
  terminals: listOf(airportTerminal),
  securityGates: listOf(airportSecurityGate),
  activeOnWeb: Type.Bool,
  provinceStateCode: Type.OptionalString,
});
export interface Airport extends RecordOf<typeof airport> {}
