import { navitaireApi } from './navitaireApi';

/** The role in which the traveller's session acts. */
export const { endpoints: roleEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    postImpersonateRoles: build.mutation<unknown, { roleCode: string }>({
      query: body => ({ url: 'v1/user/impersonate', method: 'POST', body }),
    }),
  }),
});
