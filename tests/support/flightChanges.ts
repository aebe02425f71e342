import { getBrevanBusinessRulesJourneys } from '@/hooks/businessRules';
import { change, read } from '@/hooks/common/requests';
import { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import { MIN_DATE_VALUE } from '@/model/limits';
import type { Booking, FlightAvailabilityJourney } from '@/model/records';
import {
  flightAvailabilityEndpoints,
  FlightAvailabilityFlightType,
  flightChangeEndpoints,
} from '@/services/airline';
import { reduxStore } from '@/state';

/** Cancels a journey of the booking that the app has in state, without saving it. */
export const cancelJourney = (booking: Booking, place = 0) => changeFlight(booking, place);

/** To the flights that leave at the same hour, so many days later. */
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
    getByDirection: place === 0 ? FlightDirection.Outbound : FlightDirection.Inbound,
    passengerCountAdult: 1,
  });
  const offer = result
    .flatMap(({ availableJourneys }) => availableJourneys)
    .find(it => it.scheduledTimeDeparture === newDeparture);
  const fares = offer?.fares.filter(fare => fare.productClass === productClass) ?? [];
  await changeFlight(booking, place, { ...offer, fares });
}

async function changeFlight(
  booking: Booking,
  place: number,
  offer?: Pick<FlightAvailabilityJourney, 'journeySellKey' | 'fares'>,
) {
  const { recordLocator = '' } = booking;
  const origin = booking.journeys[place]?.designator?.origin;
  const flights = await getBrevanBusinessRulesJourneys(recordLocator);
  const flight = flights.find(it => it.departureStationCode === origin);
  const entry = {
    flightJourneySellKeyToCancel: `${flight?.sellKey}_outbound_FI`,
    changeFlightFareKeyToCancel: null,
    newFlightJourneySellKey: offer?.journeySellKey ?? null,
    newFlightFareKey: offer?.fares[0]?.fareSellKey ?? null,
    newFlightJourneySTD: MIN_DATE_VALUE,
    newFlightJourneySTA: MIN_DATE_VALUE,
    direction: FlightDirection.Outbound,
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
