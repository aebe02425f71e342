import { RoleCode } from '@/model/enumerations';
import { createQueue } from '@/platform/queue';
import { roleEndpoints } from '@/services/reservations';
import { getTravellerId, travellerTokens } from '@/services/session';

import { change } from '../common/requests';

/** What the reservation system calls the roles. */
const ROLES: Record<RoleCode, string> = {
  [RoleCode.Webanon]: 'MANO',
  [RoleCode.Checkin]: 'MCHI',
  [RoleCode.Irop]: 'APIM',
  [RoleCode.Pnrmod]: 'MMOD',
};

interface RoleInUse {
  roleCode: RoleCode;
  token: string;
  /** By `getTravellerId`. */
  traveller: number;
}

let roleInUse: RoleInUse | undefined;

/** In its session the role is never taken for granted: a change of role without an answer may still take effect. */
let tokenInDoubt: string | undefined;

/** For whoever is refused what the role should allow. */
export function markRoleInDoubt(): void {
  tokenInDoubt = roleInUse?.token;
}

/** By the reservation system's name; for a session that is to go on with what this one has begun. */
export const getRoleNameInUse = (): string | undefined => roleInUse && ROLES[roleInUse.roleCode];

const enqueue = createQueue();

/** What the session may do depends on its role. One that it is known to have is not asked for again. */
export const setRoleAsync = (roleCode: RoleCode): Promise<void> =>
  enqueue(() => assumeRole(roleCode));

async function assumeRole(roleCode: RoleCode): Promise<void> {
  const traveller = getTravellerId();
  const token = await travellerTokens.get();
  const isKnown = roleInUse?.token === token && token !== tokenInDoubt;
  if (isKnown && roleInUse?.roleCode === roleCode) return;
  try {
    await change(roleEndpoints.postImpersonateRoles, { roleCode: ROLES[roleCode] });
  } catch (failure) {
    // After a time-out, the change was sent in the next session.
    tokenInDoubt = await travellerTokens.get().catch(() => token);
    throw failure;
  }
  roleInUse = { roleCode, token, traveller };
}

/** After a time-out the new token acts as anybody. This gives it the role that the traveller had before. */
export const restoreRole = (): Promise<void> =>
  enqueue(async () => {
    if (!roleInUse) return;
    const { roleCode, token, traveller } = roleInUse;
    const isSameTraveller = getTravellerId() === traveller;
    if (isSameTraveller && !travellerTokens.isStored(token)) await assumeRole(roleCode);
  });
