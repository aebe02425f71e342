import type { SeatAssignmentMode } from '../schema/enumerations';
import { operation } from './registry';

interface SeatVariables {
  passengerKey: string;
  unitKey: string;
}

export interface AddSeatRequest {
  collectedCurrencyCode?: string;
  seatAssignmentMode: SeatAssignmentMode;
  journeyKey?: string;
  /** For a committed seat that is taken back and had cost nothing. */
  waiveFee?: boolean;
}

/** Changes the booking in state, as do all mutations here; a commit saves it. */
export const SellSeats = operation<unknown, SeatVariables & { addSeatRequest: AddSeatRequest }>(
  /* GraphQL */ `
    mutation SellSeats(
      $passengerKey: String
      $unitKey: String
      $addSeatRequest: Input_AddSeatRequest
    ) {
      seatAddv2(passengerKey: $passengerKey, unitKey: $unitKey, request: $addSeatRequest) {
        passengerKey
        unitKey
      }
    }
  `,
);

export const DeleteSeats = operation<unknown, SeatVariables>(/* GraphQL */ `
  mutation DeleteSeats($passengerKey: String, $unitKey: String) {
    seatDelete(passengerKey: $passengerKey, unitKey: $unitKey)
  }
`);
