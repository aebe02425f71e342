import type { AvailableAncillaries } from '@/model/records';
import type { AvailableAncillariesResponse } from '@/model/responses';

import { pick } from './sparseResponses';

export function mapAvailableAncillariesResponseToMemory({
  success,
  ancillaryWrappers,
}: AvailableAncillariesResponse): AvailableAncillaries {
  return {
    success: success ?? false,
    ancillaryWrappers: ancillaryWrappers.map(wrapper => ({
      ...pick(
        wrapper,
        'code',
        'baseAmount',
        'taxAmount',
        'journeyOrigin',
        'journeyDestination',
        'unbundledPrice',
      ),
      ancillaryItems: (wrapper.ancillaryItems ?? []).map(item =>
        pick(item, 'code', 'name', 'description'),
      ),
    })),
  };
}
