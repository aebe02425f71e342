import { fetchBusinessRulesByRecordLocator } from '@/domain/businessRules';
import { change, read } from '@/domain/common/requests';
import { getBrevanBusinessRulesJourneyByJourneyKeyAsync, getProductClass } from '@/model/bookings';
import { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import { MIN_DATE_VALUE } from '@/model/limits';
import type { Booking, FlightAvailabilityJourney } from '@/model/records';
import {
  flightAvailabilityEndpoints,
  FlightAvailabilityFlightType,
  flightChangeEndpoints,
} from '@/services/airline';
import { reduxStore } from '@/state';

/** Cancels a journey of the session's booking, without saving the booking. */
export const cancelJourney = (booking: Booking, place = 0) => changeFlight(booking, place);

/** Moves a journey to the flights that leave at the same time of day, the given number of days later. */
export async function moveJourney(
  booking: Booking,
  place: number,
  days: number,
  productClass: string,
) {
  const {
    origin = '',
    destination = '',
    departure = '',
  } = booking.journeys[place]?.designator ?? {};
  const day = new Date(`${departure}Z`);
  day.setUTCDate(day.getUTCDate() + days);
  const newDeparture = day.toISOString().slice(0, departure.length);
  const { result } = await read(flightAvailabilityEndpoints.getFlightAvailability, {
    recordLocator: booking.recordLocator ?? '',
    departureStation: origin,
    arrivalStation: destination,
    departureDate: newDeparture,
    flightType: FlightAvailabilityFlightType.OneWay,
    getByDirection: getDirection(place),
    passengerCountAdult: 1,
  });
  const offer = result
    .flatMap(({ availableJourneys }) => availableJourneys)
    .find(it => it.scheduledTimeDeparture === newDeparture);
  if (!offer) throw new Error(`No flight leaves at ${newDeparture}`);
  const fares = offer.fares.filter(fare => fare.productClass === productClass);
  await changeFlight(booking, place, { ...offer, fares });
}

const getDirection = (place: number) =>
  place === 0 ? FlightDirection.Outbound : FlightDirection.Inbound;

async function changeFlight(booking: Booking, place: number, offer?: FlightAvailabilityJourney) {
  const { recordLocator = '', journeys } = booking;
  const journey = journeys[place];
  if (!journey) throw new Error(`${recordLocator} has no such journey`);
  const { journeyKey = '' } = journey;
  const rules = await fetchBusinessRulesByRecordLocator(recordLocator);
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(rules, booking, journeyKey);
  const way = place === 0 ? 'outbound' : 'inbound';
  const entry = {
    flightJourneySellKeyToCancel: `${flight?.sellKey}_${way}_${getProductClass(journey)}`,
    changeFlightFareKeyToCancel: null,
    newFlightJourneySellKey: offer?.journeySellKey ?? null,
    newFlightFareKey: offer?.fares[0]?.fareSellKey ?? null,
    newFlightJourneySTD: offer?.scheduledTimeDeparture ?? MIN_DATE_VALUE,
    newFlightJourneySTA: offer?.scheduledTimeArrival ?? MIN_DATE_VALUE,
    direction: getDirection(place),
    modifyType: offer ? ChangeOptionEnum.Change : ChangeOptionEnum.Cancel,
    restoreClassOfService: false,
  };
  const { success } = await change(flightChangeEndpoints.postFlightChange, {
    recordLocator,
    authorization: reduxStore.getState().authenticationState.token?.token ?? '',
    changeFlightViewModel: [entry],
  });
  if (!success) throw new Error('The airline does not change these flights');
}
