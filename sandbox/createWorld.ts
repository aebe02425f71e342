import { startClock } from './airline/time';
import type { World } from './airline/world';
import { STORIES } from './stories';
import { createMembers } from './stories/members';
import { createFlightFinder, createBooking } from './stories/createBooking';

/** A fresh airline whose flights and bookings are dated from the moment it starts. */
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
