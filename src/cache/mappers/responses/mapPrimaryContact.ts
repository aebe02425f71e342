import type { BookingPrimaryContact } from '@/model/records';
import type { BookingPrimaryContactResponse } from '@/model/responses';

import { ADDRESS_FIELDS } from './personalFields';
import { pick } from './sparseResponses';

export function mapBookingPrimaryContactResponseToMemory({
  data,
}: BookingPrimaryContactResponse): BookingPrimaryContact {
  return {
    ...pick(
      data,
      'contactTypeCode',
      'cultureCode',
      'emailAddress',
      'customerNumber',
      'sourceOrganization',
      'distributionOption',
      'notificationPreference',
      'companyName',
    ),
    name: pick(data.name, 'first', 'middle', 'last', 'suffix', 'title'),
    phoneNumbers: (data.phoneNumbers ?? []).map(phone => pick(phone, 'number', 'type')),
    address: pick(data.address, ...ADDRESS_FIELDS),
  };
}
