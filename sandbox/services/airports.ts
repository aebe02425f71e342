import { type Station, STATIONS } from '../data/stations';
import { ROUTES } from '../data/timetable';
import { type Endpoint, endpoint, json } from '../http/call';
import { withClient } from './access';

/** Kept by the app although the web site does not offer them. */
const NOT_ON_THE_WEB = ['NAN', 'AKL', 'DOH', 'MEX', 'KHI', 'AMD', 'SIN', 'LHR'];

const LANGUAGES = ['en', 'fr'] as const;

const COUNTRY_NAMES = {
  en: new Intl.DisplayNames('en', { type: 'region' }),
  fr: new Intl.DisplayNames('fr', { type: 'region' }),
};

export const airports: Endpoint[] = withClient('identity', [
  endpoint('GET', 'v1/airports', () =>
    json({ airportList: [...STATIONS.values()].map(describeAirport) }),
  ),
]);

function describeAirport({ code, city, airport, region, country, terminal }: Station) {
  const carriers = new Set(
    ROUTES.filter(({ stations }) => stations.includes(code)).map(({ carrierCode }) => carrierCode),
  );
  const names = {
    en: `${airport} Airport`,
    fr: `Aéroport ${airport}`,
  };
  return {
    iataCode: code,
    active: 'true',
    activeOnWeb: String(!NOT_ON_THE_WEB.includes(code)),
    provinceStateCode: region,
    country: [{ countryName: COUNTRY_NAMES.en.of(country) }],
    city: [{ name: LANGUAGES.map(lang => ({ lang, value: city[lang] })) }],
    // The app shows what stands before the comma where it needs the city alone.
    airportNameList: LANGUAGES.map(lang => ({
      lang,
      name: `${city[lang]}, ${region ?? COUNTRY_NAMES[lang].of(country)}`,
      longName: names[lang],
    })),
    terminals: [...carriers].map(carrierCode => ({ carrierCode, value: terminal })),
    carriers: [...carriers].map(value => ({ value })),
    securityGates: [],
  };
}
