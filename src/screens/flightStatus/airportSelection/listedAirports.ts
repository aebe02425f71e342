/*
 * Works out which airports can be chosen and narrows them by typed text. The markets are first
 * turned into a set of codes, either of places to leave from or of places that can be reached from
 * a given airport. Airports outside that set, inactive ones and those without the airline's
 * carrier code drop out. The rest become list items in one language, and filterAirports later
 * searches those items by city or code.
 */
import { TravelLocationsRequired } from '@/model/enumerations';
import { brevanCarrierCode } from '@/model/flights';
import type { Airport, Market, RouteSearchCriteria } from '@/model/records';
import { normalizeForSearch } from '@/model/utilities';

/** The code for all airports of Toronto together. Left out, because each of these airports is listed. */
const ALL_OF_TORONTO = 'YTO';

interface AirportListOptions {
  airports: readonly Airport[];
  markets: readonly Market[];
  /** If set, only the airports that can be reached from this one are listed. */
  fromAirportCode?: string;
  languageCode: string;
}

/** The airports to choose from, sorted by the name of their city. */
export function getListedAirports(options: AirportListOptions): RouteSearchCriteria[] {
  const { airports, markets, fromAirportCode, languageCode } = options;
  const served = fromAirportCode
    ? getArrivalCodes(markets, fromAirportCode)
    : getDepartureCodes(markets);
  // Filtering and mapping create new arrays, so the sort leaves the caller's airports as they
  // were. An item without a city counts as an empty name and comes first.
  return airports
    .filter(
      ({ active, carriers, iataCode }) =>
        active &&
        carriers.some(({ value }) => value === brevanCarrierCode) &&
        iataCode !== ALL_OF_TORONTO &&
        served.has(iataCode),
    )
    .map(airport => mapAirportToListItem(airport, languageCode))
    .sort(({ city: one = '' }, { city: other = '' }) => Number(one > other) - Number(one < other));
}

const isBothWays = ({ travelLocationsRequired }: Market) =>
  travelLocationsRequired === TravelLocationsRequired.BothTravel;

/**
 * A one-way market adds just its locationCode, since nothing leaves from its other end. The set
 * removes the repeats of an airport that has several markets.
 */
const getDepartureCodes = (markets: readonly Market[]) =>
  new Set(
    markets.flatMap(market =>
      isBothWays(market) ? [market.locationCode, market.travelLocationCode] : market.locationCode,
    ),
  );

/**
 * A market that runs both ways may be listed from one end alone, so both ends are compared. With
 * YYZ to YUL listed both ways, asking from YUL gives YYZ; were it one-way, it would give nothing.
 */
const getArrivalCodes = (markets: readonly Market[], from: string) =>
  new Set(
    markets.flatMap(market => {
      if (market.locationCode === from) return market.travelLocationCode;
      // An empty array adds no entry to the flattened result, so this skips the market.
      return isBothWays(market) && market.travelLocationCode === from ? market.locationCode : [];
    }),
  );

function mapAirportToListItem(airport: Airport, languageCode: string): RouteSearchCriteria {
  const { iataCode, airportNames, provinceStateCode, countries, cities } = airport;
  const names = airportNames.find(({ lang }) => lang === languageCode);
  // The fallback for an airport that has no name entry in this language. If `cities` lacks one
  // too, the city stays undefined and the item can be found by its code alone.
  const cityName = cities?.[0]?.names.find(({ lang }) => lang === languageCode);
  return {
    code: iataCode,
    name: names?.longName,
    stateCode: provinceStateCode,
    country: countries[0]?.countryName.replace(',', ''),
    city: names?.name ?? cityName?.value,
  };
}

export function filterAirports(
  airports: readonly RouteSearchCriteria[],
  typed: string,
): RouteSearchCriteria[] {
  const wanted = normalizeForSearch(typed);
  // The city and the code are searched separately, so a match cannot run from the end of one into
  // the start of the other. Both sides are normalized alike, otherwise accents or case would
  // prevent matches.
  return airports.filter(({ city = '', code }) =>
    [city, code].some(text => normalizeForSearch(text).includes(wanted)),
  );
}
