import { getFlight } from '../airline/schedule';
import { serializeTime } from '../airline/time';
import type { World } from '../airline/world';
import { type Station, STATIONS } from '../data/stations';
import { ROUTES } from '../data/timetable';
import { type Endpoint, endpoint, getQueryParameter, json } from '../http/call';
import { withClient } from './access';

/**
 * The airline's website hides these airports. The app shows them nevertheless, except for YTO, which stands for all airports of
 * Toronto.
 */
const NOT_ON_THE_WEB = ['NAN', 'AKL', 'DOH', 'MEX', 'KHI', 'AMD', 'SIN', 'LHR', 'YTO'];

const LANGUAGES = ['en', 'fr'] as const;

/** Can be any number except 6. The app shows an alert with the number 6 as general advice. */
const DISRUPTION_ALERT = 1;

const ALERT_SUMMARY = {
  en: 'Flights may be late or cancelled. Look up yours before you leave for the airport.',
  fr: "Des vols peuvent être retardés ou annulés. Vérifiez le vôtre avant d'aller à l'aéroport.",
};

const COUNTRY_NAMES = {
  en: new Intl.DisplayNames('en', { type: 'region' }),
  fr: new Intl.DisplayNames('fr', { type: 'region' }),
};

export const airports: Endpoint[] = withClient('identity', [
  endpoint('GET', 'v1/airports', () => {
    const airportList = [...STATIONS.values()].map(buildAirportResponse);
    // The real airline lists some airports twice.
    return json({ airportList: [...airportList, ...airportList.slice(0, 1)] });
  }),

  endpoint('GET', 'v1/travelalerts', call => {
    const language = getQueryParameter(call, 'cultureCode').startsWith('fr') ? 'fr' : 'en';
    const stations = (call.query.get('depAirports') ?? '').split(',');
    return json(buildTravelAlerts(call.world, stations, language));
  }),
]);

/** Alerts for cancelled flights that have not left these stations yet: one for each city and reason. */
function buildTravelAlerts({ schedule, clock }: World, stations: string[], language: 'en' | 'fr') {
  const cancelled = [...schedule.disruptions.keys()]
    .map(key => getFlight(schedule, key))
    .filter(
      ({ isCancelled, departsAt, origin }) =>
        isCancelled && departsAt > clock.now() && stations.includes(origin),
    );
  const titles = cancelled.flatMap(({ origin, reason }) => {
    const city = STATIONS.get(origin)?.city[language];
    return reason ? `${city}: ${reason[language].replace(/ \(.*/, '')}` : [];
  });
  return [...new Set(titles)].map(title => ({
    alertType: DISRUPTION_ALERT,
    title,
    summary: ALERT_SUMMARY[language],
    modifiedDate: serializeTime(clock.now()),
  }));
}

function buildAirportResponse({ code, city, airport, region, country, terminal }: Station) {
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
    // Where the app needs only the city, it shows the part before the comma.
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
