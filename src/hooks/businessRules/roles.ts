import { RoleCode } from '@/model/enumerations';
import { roleEndpoints } from '@/services/reservations';
import { travellerTokens } from '@/services/session';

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

interface RoleInUse {
  roleCode: RoleCode;
  token: string;
  /** By `countTravellers`. */
  traveller: number;
}

let roleInUse: RoleInUse | undefined;

/** What the session may do depends on its role. */
export async function setRoleAsync(roleCode: RoleCode): Promise<unknown> {
  const traveller = travellerTokens.countTravellers();
  const answer = await change(roleEndpoints.postImpersonateRoles, { roleCode: ROLES[roleCode] });
  roleInUse = { roleCode, token: await travellerTokens.get(), traveller };
  return answer;
}

/** After a time-out the new token acts as anybody. This gives it the role that the traveller had before. */
export async function renewRole(): Promise<void> {
  if (!roleInUse) return;
  const { roleCode, token, traveller } = roleInUse;
  const isSameTraveller = travellerTokens.countTravellers() === traveller;
  if (isSameTraveller && !travellerTokens.isStored(token)) await setRoleAsync(roleCode);
}
