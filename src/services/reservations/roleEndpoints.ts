import { navitaireApi } from './navitaireApi';

/** The role under which the traveller's token acts. */
export const { endpoints: roleEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    postImpersonateRoles: build.mutation<unknown, { roleCode: string }>({
      query: body => ({ url: 'v1/user/impersonate', method: 'POST', body }),
    }),
  }),
});
