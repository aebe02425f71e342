import { settings } from '@/platform/settings';

import type { Resends } from '../request/retryDecision';

const { url, apiKey } = settings.services.reservations;

/** The root of the reservation system's REST resources, including those for tokens. */
export const RESOURCES_URL = `${url}/api/nsk`;
export const RESERVATIONS_API_KEY = apiKey;

export const RESOURCE_RESENDS: Resends = {
  afterNewToken: 2,
  afterServerFailure: 3,
  afterNewClientToken: 0,
};
