import { type Accepted, flag, list, map, nullable, number, object, text } from './format';

export const bookingCheckinSettingsResponseSchema = object({
  data: object({
    checkedInOpenOffset: text,
    checkedInCloseOffset: text,
    restrictedSsrCodes: list(text),
  }),
});
export interface BookingCheckinSettingsResponse extends Accepted<
  typeof bookingCheckinSettingsResponseSchema
> {}

export const bookingCheckInJourneyRequirementsResponseSchema = object({
  data: object({
    passengers: nullable(
      map(
        object({
          passengerKey: text,
          isValid: nullable(flag),
          invalidSsrs: nullable(list(text)),
        }),
      ),
    ),
  }),
});
export interface BookingCheckInJourneyRequirementsResponse extends Accepted<
  typeof bookingCheckInJourneyRequirementsResponseSchema
> {}

const segmentStatus = object({
  status: number,
  identifier: object({ identifier: text, carrierCode: text, opSuffix: nullable(text) }),
});

export const bookingCheckInJourneyStatusResponseSchema = object({
  data: nullable(map(nullable(list(segmentStatus)))),
});
export interface BookingCheckInJourneyStatusResponse extends Accepted<
  typeof bookingCheckInJourneyStatusResponseSchema
> {}
