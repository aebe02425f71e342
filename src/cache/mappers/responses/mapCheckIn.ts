/*
 * Maps three check-in answers: the settings, the requirements per passenger and the status per
 * journey. The last two are keyed objects whose values are mapped one by one with
 * `mapRecordValues`.
 */
import type {
  BookingCheckInJourneyRequirements,
  BookingCheckInJourneyStatus,
  BookingCheckinSettings,
} from '@/model/records';
import type {
  BookingCheckInJourneyRequirementsResponse,
  BookingCheckInJourneyStatusResponse,
  BookingCheckinSettingsResponse,
} from '@/model/responses';
import { mapRecordValues } from '@/model/utilities';

import { pick } from './sparseResponses';

export function mapBookingCheckinSettingsResponseToMemory({
  data,
}: BookingCheckinSettingsResponse): BookingCheckinSettings {
  return pick(data, 'checkedInOpenOffset', 'checkedInCloseOffset', 'restrictedSsrCodes');
}

/**
 * A passenger without `invalidSsrs` gets an empty list. `isValid` gets no default here, so a
 * missing value is not turned into a refusal.
 */
export function mapBookingCheckInJourneyRequirementsResponseToMemory({
  data,
}: BookingCheckInJourneyRequirementsResponse): BookingCheckInJourneyRequirements {
  return {
    passengers: mapRecordValues(data.passengers ?? {}, passenger => ({
      ...pick(passenger, 'passengerKey', 'isValid'),
      invalidSsrs: passenger.invalidSsrs ?? [],
    })),
  };
}

/**
 * A key whose list of segments is null gets an empty list. The status is passed on unchanged.
 */
export function mapBookingCheckInJourneyStatusResponseToMemory({
  data,
}: BookingCheckInJourneyStatusResponse): BookingCheckInJourneyStatus {
  return mapRecordValues(data ?? {}, segments =>
    (segments ?? []).map(({ status, identifier }) => ({
      status,
      identifier: pick(identifier, 'carrierCode', 'identifier', 'opSuffix'),
    })),
  );
}
