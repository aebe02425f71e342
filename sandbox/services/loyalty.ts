/*
 * Looks up a member by number or e-mail address, and credits the enrolment bonus to a member's
 * points.
 */
import { requireFound } from '../airline/find';
import { findMember } from '../airline/member';
import { type Endpoint, endpoint, json } from '../http/call';
import { Refusal } from '../refusals';
import { withClient, withSession } from './access';

/** In a path, the app sends this text instead of the "+" in an e-mail address, because a "+" is read as a space. */
const PLUS = 'EMAIL_TOKEN_PLUS';

const ENROLMENT_POINTS = 1000;

export const loyalty: Endpoint[] = withClient(
  'loyalty',
  withSession([
    endpoint('GET', 'v1/users/:numberOrEmail', ({ world, param }) => {
      // The order matters: a literal "+" must become a space before the placeholder becomes a "+",
      // or the restored sign would be lost too. "a+b" gives "a b", and "aEMAIL_TOKEN_PLUSb" gives
      // "a+b".
      const numberOrEmail = param('numberOrEmail').replaceAll('+', ' ').replaceAll(PLUS, '+');
      const { userKey, userName } = requireFound(
        findMember(world.members, numberOrEmail),
        'Member',
      );
      return json({ $id: '1', userKey, username: userName });
    }),

    endpoint('POST', 'v1/bonuscode/:customerNumber', ({ world, param }) => {
      const { program } = requireFound(
        findMember(world.members, param('customerNumber')),
        'Member',
      );
      // The flag is set together with the balance, so a second request is refused and the points
      // are added once.
      if (program.hasEnrolmentBonus) throw new Refusal(400, 'loyalty:Bonus:AlreadyCredited');
      program.hasEnrolmentBonus = true;
      program.pointBalance += ENROLMENT_POINTS;
      return json({ points: ENROLMENT_POINTS });
    }),
  ]),
);
