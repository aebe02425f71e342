import { createApi } from '@reduxjs/toolkit/query';

import { baseQuery } from '../request/baseQuery';
import { RESERVATIONS_API_KEY, RESOURCE_RESENDS, RESOURCES_URL } from './resources';

/** The reservation system's REST resources. The other files in this folder add the endpoints. */
export const navitaireApi = createApi({
  reducerPath: 'navitaireApi',
  baseQuery: baseQuery({
    url: RESOURCES_URL,
    apiKey: RESERVATIONS_API_KEY,
    tokenHeader: 'Authorization',
    changesBookingInState: path => /^v\d+\/booking\b/.test(path),
    resends: RESOURCE_RESENDS,
  }),
  endpoints: () => ({}),
});
