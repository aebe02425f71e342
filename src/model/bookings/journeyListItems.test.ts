/*
 * Checks which leg key and flight status a journey on offer gets from trip information. The offer
 * stays the same in all cases, and only the operating carrier or the presence of trip information
 * varies.
 */
import { FlightStatus } from '../enumerations/flights';
import type { FlightAvailabilityJourney } from '../records/flightAvailability';
import type { Journey } from '../records/tripInformation';
import { flightAvailabilityJourneyToJourneyListItem } from './journeyListItems';

const route = { departureStation: 'YYZ', arrivalStation: 'SEA' };
/**
 * The flight number starts with a space here but not in the trip information, and the leg key is
 * still expected to be found.
 */
const flightDesignator = { carrierCode: 'QB', flightNumber: ' 2001' };
const onOffer: FlightAvailabilityJourney = {
  ...route,
  departureStationAmenity: {},
  fares: [],
  segments: [
    {
      ...route,
      flightDesignator,
      departureStationAmenity: {},
      duration: {},
      layover: {},
      legs: [
        {
          ...route,
          flightDesignator,
          departureStationAmenity: {},
          legInfo: { legSSRs: [], equipmentType: '295' },
          duration: {},
          estimatedDuration: {},
          layover: {},
          estimatedLayover: {},
        },
      ],
    },
  ],
};

/**
 * `identifier` keeps the airline's own code in all cases. Only the external identifier tells who
 * operates the flight.
 */
const flownBy = (carrierCode: string): Journey[] => {
  const times = { departure: '2030-05-01T08:00:00', arrival: '2030-05-01T10:00:00' };
  const designator = { origin: 'YYZ', destination: 'SEA', ...times };
  const segment = {
    designator,
    identifier: { carrierCode: 'QB', identifier: '2001' },
    externalIdentifier: { carrierCode, identifier: '7' },
    legs: [{ designator, legKey: 'leg' }],
  };
  return [{ ...designator, segments: [segment] }];
};

// Q2 counts as the airline itself, so its flight gets no status, unlike one operated by AS. The
// equipment type comes from the offer and is therefore present even without trip information.
test.each([
  ['that a partner operates', flownBy('AS'), 'leg', FlightStatus.OtherAirline],
  ['that the airline operates', flownBy('Q2'), 'leg', undefined],
  ['without further information', undefined, undefined, undefined],
])(
  'the leg key and the status of a flight on offer %s',
  (_what, tripInformation, legKey, flightStatus) => {
    const item = flightAvailabilityJourneyToJourneyListItem(onOffer, tripInformation);
    expect(item.segments[0]?.legs).toMatchObject([{ legKey, flightStatus, equipmentType: '295' }]);
  },
);
