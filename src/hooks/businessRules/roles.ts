import { RoleCode } from '@/model/enumerations';
import { roleEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';

/** What the reservation system calls the roles. */
const ROLES: Record<RoleCode, string> = {
  [RoleCode.Webanon]: 'MANO',
  [RoleCode.Checkin]: 'MCHI',
  [RoleCode.Irop]: 'APIM',
  [RoleCode.Pnrmod]: 'MMOD',
};

/** Whether the traveller's session acts in a role. Who knows how it acts can say so and save a request. */
export async function doesRoleCodeMatchAsync(
  roleCode: RoleCode,
  actingRoleCode?: string,
): Promise<boolean> {
  return ROLES[roleCode] === (actingRoleCode || (await readActingRole()));
}

async function readActingRole(): Promise<string> {
  const { acting } = await read(roleEndpoints.getImpersonateRoles, undefined);
  return acting.roleCode;
}

/** What the session may do depends on its role. */
export const setRoleAsync = (roleCode: RoleCode): Promise<unknown> =>
  change(roleEndpoints.postImpersonateRoles, { roleCode: ROLES[roleCode] });
