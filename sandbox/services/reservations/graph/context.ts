import type { Session, World } from '../../../airline/world';

/** What every resolver gets. */
export interface Context {
  world: World;
  session: Session;
}
