import { getChargeType, getChargeTypeFromGraph } from '@/model/enumerations';
import type { ServiceCharge } from '@/model/records';

import { pick } from './sparseResponses';
import type { ServiceChargeSource } from './bookingSource';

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
