import type { NavitaireApiError } from '@/model/errors';
import type { ErrorResponse } from '@/model/responses';

import { itemsOf, pick } from './sparseResponses';

export function mapErrorResponseToMemory({
  data,
}: ErrorResponse): Pick<NavitaireApiError, 'code' | 'type'>[] {
  return itemsOf(data.errors ?? data.data?.errors).map(error => pick(error, 'code', 'type'));
}
