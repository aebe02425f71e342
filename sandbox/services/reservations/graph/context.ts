import type { Session, World } from '../../../airline/world';

/** What whoever answers a field may look at. */
export interface Context {
  world: World;
  session: Session;
}
