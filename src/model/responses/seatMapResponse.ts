/*
 * Describes three response bodies as schemas: seat maps with their fees, a setting for the seat
 * assignment time limit, and the result of a seat assignment. The seat map is built from the
 * inside out, unit into compartment into deck, and just the complete bodies are exported. Each
 * exported interface is derived from its schema through `Accepted`, so a field is changed in the
 * schema and the type follows.
 */
import { type Accepted, flag, list, map, nullable, number, object, sparse, text } from './format';

/**
 * A unit holds no price. Prices sit under `fees`, per passenger and in groups, and `getPrice`
 * matches a seat to its fees by the `group` number.
 */
const unit = object({
  unitKey: nullable(text),
  assignable: flag,
  availability: nullable(number),
  designator: nullable(text),
  type: number,
  group: number,
  text: nullable(text),
  width: number,
  height: number,
  x: number,
  y: number,
  properties: nullable(list(sparse({ code: text, value: text }))),
});

const compartment = object({
  availableUnits: number,
  designator: nullable(text),
  length: number,
  width: number,
  sequence: number,
  units: nullable(list(unit)),
});

/**
 * The shorthand makes a field called `number` out of the imported `number` schema, so giving the
 * import another name would also change the field.
 */
const deck = object({ number, compartments: nullable(map(compartment)) });

const seatFee = object({
  code: text,
  serviceCharges: nullable(
    list(
      object({
        amount: number,
        code: nullable(text),
        detail: nullable(text),
        type: number,
        currencyCode: nullable(text),
      }),
    ),
  ),
});

const passengerSeatFees = sparse({
  passengerKey: text,
  groups: map(object({ group: number, fees: nullable(list(seatFee)) })),
});

export const seatMapsResponseSchema = object({
  data: list(
    object({
      seatMap: object({
        arrivalStation: nullable(text),
        departureStation: nullable(text),
        equipmentType: nullable(text),
        availableUnits: number,
        decks: nullable(map(deck)),
      }),
      fees: nullable(map(passengerSeatFees)),
    }),
  ),
});
export interface SeatMapsResponse extends Accepted<typeof seatMapsResponseSchema> {}

export const reserveFlightsSettingsResponseSchema = object({
  data: object({ seatAssignmentTimeLimit: text }),
});
export interface ReserveFlightsSettingsResponse extends Accepted<
  typeof reserveFlightsSettingsResponseSchema
> {}

/**
 * Here the fields are at the top level, not under `data` as in the two schemas above.
 */
export const seatAssignmentResponseListSchema = object({
  success: flag,
  returnedObject: nullable(
    list(
      sparse({
        recordLocator: text,
        passengerID: text,
        inventoryLegKey: text,
        seat: text,
        seatAction: text,
      }),
    ),
  ),
});
export interface SeatAssignmentResponseList extends Accepted<
  typeof seatAssignmentResponseListSchema
> {}
