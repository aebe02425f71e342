import { RoleCode } from '@/model/enumerations';
import { createQueue } from '@/platform/queue';
import { roleEndpoints } from '@/services/reservations';
import { getTravellerId, travellerTokens } from '@/services/session';

import { change } from '../common/requests';

/** The names of the roles in the reservation system. */
const ROLES: Record<RoleCode, string> = {
  [RoleCode.Webanon]: 'MANO',
  [RoleCode.Checkin]: 'MCHI',
  [RoleCode.Irop]: 'APIM',
  [RoleCode.Pnrmod]: 'MMOD',
};

interface RoleInUse {
  roleCode: RoleCode;
  token: string;
  /** The result of `getTravellerId` when the role was set. */
  traveller: number;
}

let roleInUse: RoleInUse | undefined;

/**
 * The token of a session whose role is uncertain, for example because a change of role without a response may still take
 * effect. In this session, the role is set each time, even if it seems to be the right one.
 */
let tokenInDoubt: string | undefined;

/** Call this if the airline refuses something that the role should allow. */
export function markRoleInDoubt(): void {
  tokenInDoubt = roleInUse?.token;
}

/** The current role's name in the reservation system. A later session that continues the work of this one needs it, too. */
export const getRoleNameInUse = (): string | undefined => roleInUse && ROLES[roleInUse.roleCode];

const enqueue = createQueue();

/** Sets the session's role, which decides what it may do. Sends no request if the session is known to have the role. */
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
    // If the session had timed out, the change was sent in a new one.
    tokenInDoubt = await travellerTokens.get().catch(() => token);
    throw failure;
  }
  roleInUse = { roleCode, token, traveller };
}

/** After a timeout, the new session has the default role. This sets the traveller's last role again. */
export const restoreRole = (): Promise<void> =>
  enqueue(async () => {
    if (!roleInUse) return;
    const { roleCode, token, traveller } = roleInUse;
    const isSameTraveller = getTravellerId() === traveller;
    if (isSameTraveller && !travellerTokens.isStored(token)) await assumeRole(roleCode);
  });
