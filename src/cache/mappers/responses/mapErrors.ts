/*
 * Reduces an error response to the code and type of its errors, in their order; `data.errors` must
 * be a list, since there is no fallback.
 */
import type { NavitaireApiError } from '@/model/errors';
import type { ErrorResponse } from '@/model/responses';

import { pick } from './sparseResponses';

export function mapErrorResponseToMemory({
  data,
}: ErrorResponse): Pick<NavitaireApiError, 'code' | 'type'>[] {
  return data.errors.map(error => pick(error, 'code', 'type'));
}
