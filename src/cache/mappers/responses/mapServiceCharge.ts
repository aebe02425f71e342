import { getChargeType, getChargeTypeFromGraph } from '@/model/enumerations';
import type { ServiceCharge } from '@/model/records';

import type { ServiceChargeSource } from './bookingSource';
import { pick } from './sparseResponses';

export function mapServiceChargeToMemory(
  charge: ServiceChargeSource | null | undefined,
): ServiceCharge {
  const type = charge?.type;
  return {
    ...pick(
      charge,
      'amount',
      'code',
      'detail',
      'currencyCode',
      'foreignAmount',
      'foreignCurrencyCode',
      'ticketCode',
    ),
    type: typeof type === 'string' ? getChargeTypeFromGraph(type) : getChargeType(type),
  };
}
