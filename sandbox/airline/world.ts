import type { Booking } from './booking';
import type { Member } from './member';
import type { Schedule } from './schedule';
import type { Clock } from './time';

/** Everything that one sandbox airline knows. A reset starts a new one. */
export interface World {
  clock: Clock;
  schedule: Schedule;
  /** As committed, by record locator. */
  bookings: Map<string, Booking>;
  members: Member[];
  /** By token. */
  sessions: Map<string, Session>;
}

/** What the reservation system remembers for one token. */
export interface Session {
  token: string;
  /** Null for an anonymous token. */
  member: Member | null;
  actingRole: string;
  lastUsed: Date;
  /** The booking in state: a working copy, apart from the committed one. */
  booking: Booking | null;
  /** When the last payment was posted; its outcome is not known at once. */
  paidAt: Date | null;
}
