import { type Accepted, anything, flag, list, sparse } from './format';

export const flightChangeResponseSchema = sparse({ success: flag, errors: list(anything) });
export interface FlightChangeResponse extends Accepted<typeof flightChangeResponseSchema> {}
