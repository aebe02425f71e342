import { startClock } from './airline/time';
import type { World } from './airline/world';
import { STORIES } from './stories';
import { createBooking, createFlightFinder } from './stories/createBooking';
import { createMembers } from './stories/members';

/** Creates an airline. The flights and bookings of its stories are dated relative to `start`. */
export function createWorld(start?: Date): World {
  const clock = startClock(start);
  const world: World = {
    clock,
    schedule: { disruptions: new Map() },
    bookings: new Map(),
    members: createMembers(clock.now()),
    devices: new Map(),
    sessions: new Map(),
  };
  const finder = createFlightFinder(world);
  for (const story of STORIES) {
    world.bookings.set(story.recordLocator, createBooking(world, finder, story));
  }
  return world;
}
