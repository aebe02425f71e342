import type { FlightInformationItem, LegOperation } from '../../src/model/records';

/** A flight in the live feed, without a status or times. */
export const makeFlightInformationItem = (
  parts: Partial<FlightInformationItem> = {},
): FlightInformationItem => ({
  flightNumber: 'QB1',
  flightDate: '2030-05-02',
  departureStation: 'YYZ',
  arrivalStation: 'YOW',
  departureStatus: '',
  arrivalStatus: '',
  scheduledDepartureTime: '',
  estimatedDepartureTime: '',
  scheduledArrivalTime: '',
  estimatedArrivalTime: '',
  ...parts,
});

export const makeLegOperation = (parts: Partial<LegOperation> = {}): LegOperation => ({
  legKey: 'leg',
  status: 'Normal',
  scheduledDepartureTime: '',
  estimatedDepartureTime: '',
  scheduledArrivalTime: '',
  estimatedArrivalTime: '',
  ...parts,
});
