import {
  mapRecordValues,
  type BookingCheckinSettings,
  type BookingCheckinSettingsResponse,
  type BookingCheckInJourneyRequirements,
  type BookingCheckInJourneyRequirementsResponse,
  type BookingCheckInJourneyStatus,
  type BookingCheckInJourneyStatusResponse,
  type ImpersonateRoles,
  type ImpersonateRolesResponse,
} from '@/model';

import { pick } from './answers';

export function mapBookingCheckinSettingsResponseToMemory({
  data,
}: BookingCheckinSettingsResponse): BookingCheckinSettings {
  return pick(data, 'checkedInOpenOffset', 'checkedInCloseOffset', 'restrictedSsrCodes');
}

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

export function mapImpersonateRolesResponseToMemory({
  data,
}: ImpersonateRolesResponse): ImpersonateRoles {
  return { acting: pick(data.acting, 'roleCode') };
}
