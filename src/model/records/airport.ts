import { CachePropertyType as Type, listOf, optionalListOf, record, type RecordOf } from './record';

/** A text and its language, "en" or "fr". */
const localizedValue = record('LocalizedValue', {
  lang: Type.String,
  value: Type.String,
});
const airportCountry = record('AirportCountry', {
  countryName: Type.String,
});
const airportCity = record('AirportCity', {
  names: listOf(localizedValue),
});
const airportName = record('AirportName', {
  name: Type.String,
  longName: Type.String,
  lang: Type.String,
});
const airportCarrier = record('AirportCarrier', {
  /** The carrier's code. */
  value: Type.String,
});
const airportTerminal = record('AirportTerminal', {
  carrierCode: Type.OptionalString,
  value: Type.OptionalString,
});
const airportSecurityGate = record('AirportSecurityGate', {
  destination: Type.String,
  value: Type.String,
});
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
