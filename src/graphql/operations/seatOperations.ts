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
  /** For a saved seat that is restored and was free of charge. */
  waiveFee?: boolean;
}

/** Like all mutations, this only changes the session's booking. A commit saves the change. */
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
