import type { ErrorResponse, NavitaireApiError } from '@/model';

import { pick } from './answers';

export function mapErrorResponseToMemory({
  data,
}: ErrorResponse): Pick<NavitaireApiError, 'code' | 'type'>[] {
  return data.errors.map(error => pick(error, 'code', 'type'));
}
