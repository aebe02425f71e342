import type { ReserveFlightsSettings, SeatAssignmentList, SeatMap } from '@/model/records';
import type {
  ReserveFlightsSettingsResponse,
  SeatAssignmentResponseList,
  SeatMapsResponse,
} from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { pick } from './sparseResponses';

export function mapSeatMapResponseToMemory({ data }: SeatMapsResponse): SeatMap[] {
  return data.map(({ seatMap, fees }) => ({
    seatMap: {
      ...pick(seatMap, 'arrivalStation', 'departureStation', 'equipmentType', 'availableUnits'),
      decks: Object.values(seatMap.decks ?? {}).map(({ number, compartments }) => ({
        number,
        compartments: Object.values(compartments ?? {}).map(({ units, ...compartment }) => ({
          ...pick(compartment, 'availableUnits', 'designator', 'length', 'width', 'sequence'),
          units: (units ?? []).map(unit => ({
            ...pick(
              unit,
              'unitKey',
              'assignable',
              'availability',
              'designator',
              'type',
              'group',
              'text',
              'width',
              'height',
              'x',
              'y',
            ),
            properties: (unit.properties ?? []).map(property => pick(property, 'code', 'value')),
          })),
        })),
      })),
    },
    fees: Object.values(fees ?? {}).map(({ passengerKey, groups }) => ({
      passengerKey: passengerKey ?? undefined,
      groups: Object.values(groups ?? {}).map(({ group, fees: groupFees }) => ({
        group,
        fees: (groupFees ?? []).map(({ code, serviceCharges }) => ({
          code,
          serviceCharges: mapIfDefined(serviceCharges, charges =>
            charges.map(charge => pick(charge, 'amount', 'code', 'detail', 'type', 'currencyCode')),
          ),
        })),
      })),
    })),
  }));
}

export function mapSeatAssignmentResponseListToMemory({
  success,
  returnedObject,
}: SeatAssignmentResponseList): SeatAssignmentList {
  return {
    success,
    result: (returnedObject ?? []).map(assignment =>
      pick(assignment, 'recordLocator', 'passengerID', 'inventoryLegKey', 'seat', 'seatAction'),
    ),
  };
}

export function mapReserveFlightsSettingsResponseToMemory({
  data,
}: ReserveFlightsSettingsResponse): ReserveFlightsSettings {
  return pick(data, 'seatAssignmentTimeLimit');
}
