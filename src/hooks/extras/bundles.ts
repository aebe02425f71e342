import { getLocale } from '@/model/dates';
import { AncillaryAvailabilityType, Locales } from '@/model/enumerations';
import type { AvailableAncillaries } from '@/model/records';
import {
  type AncillaryDeleteRequest,
  ancillaryEndpoints,
  type AncillarySellRequest,
  type AvailableAncillariesRequest,
} from '@/services/airline';

import { change, read } from '../common/requests';

/** Names every bundle once. */
export const createAncillaryDeleteRequest = (
  bundleCodes: readonly string[],
): AncillaryDeleteRequest => ({
  ancillaryDefinitions: [...new Set(bundleCodes)].map(code => ({
    ancillaryType: AncillaryAvailabilityType.Bundle,
    code,
  })),
});

/** The bundles that the booking in state can buy, described in the traveller's language. */
export const getAncillaryAvailability = (
  body: AvailableAncillariesRequest['body'],
): Promise<AvailableAncillaries> =>
  read(ancillaryEndpoints.getAvailableAncillaries, {
    params: { cultureCode: Locales.languageTag(getLocale()) },
    body,
  });

export const sellAncillary = (request: AncillarySellRequest): Promise<unknown> =>
  change(ancillaryEndpoints.sellAncillary, request);

export const deleteAncillary = (request: AncillaryDeleteRequest): Promise<unknown> =>
  change(ancillaryEndpoints.deleteAncillary, request);
