/*
 * Describes the answers that list the airports and the travel alerts, and derives their types from
 * the schemas. Either list may be null as a whole, so callers must handle that before they loop
 * over it.
 */
import {
  type Accepted,
  anyText,
  either,
  flag,
  list,
  nullable,
  number,
  object,
  sparse,
  text,
} from './format';

/** The service writes these flags as texts or as booleans. Read them with `apiStringToBoolean`. */
const textFlag = either(anyText, flag);

/**
 * `active` may arrive as the text "false", which is truthy in JavaScript, so a plain condition on
 * it would count the airport as active.
 */
const airport = object({
  iataCode: anyText,
  active: nullable(textFlag),
  activeOnWeb: nullable(textFlag),
  provinceStateCode: nullable(text),
  country: list(object({ countryName: anyText })),
  city: nullable(
    list(object({ name: nullable(list(object({ lang: anyText, value: nullable(text) }))) })),
  ),
  airportNameList: list(object({ name: anyText, longName: anyText, lang: anyText })),
  terminals: list(sparse({ carrierCode: text, value: text })),
  carriers: list(sparse({ value: text })),
  securityGates: nullable(list(object({ destination: anyText, value: anyText }))),
});

export const airportsResponseSchema = object({ airportList: nullable(list(airport)) });
export interface AirportsResponse extends Accepted<typeof airportsResponseSchema> {}

export const travelAlertsResponseSchema = nullable(
  list(sparse({ alertType: number, title: text, summary: text, modifiedDate: text })),
);
/**
 * A type alias, since an interface cannot extend a union with null.
 */
export type TravelAlertsResponse = Accepted<typeof travelAlertsResponseSchema>;
