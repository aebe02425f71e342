import { mapImpersonateRolesResponseToMemory } from '@/cache';
import type { ImpersonateRoles } from '@/model/records';
import { checked, impersonateRolesResponseSchema } from '@/model/responses';

import { navitaireApi } from './navitaireApi';

/** The role under which the traveller's token acts. */
export const { endpoints: roleEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getImpersonateRoles: build.query<ImpersonateRoles, void>({
      query: () => ({ url: 'v1/user/impersonate' }),
      transformResponse: checked(
        impersonateRolesResponseSchema,
        mapImpersonateRolesResponseToMemory,
      ),
    }),

    postImpersonateRoles: build.mutation<unknown, { roleCode: string }>({
      query: body => ({ url: 'v1/user/impersonate', method: 'POST', body }),
    }),
  }),
});
