import type { Booking } from './booking';
import type { Member } from './member';
import type { Schedule } from './schedule';
import type { Clock } from './time';

/** Everything that one sandbox airline knows. A reset starts a new one. */
export interface World {
  clock: Clock;
  schedule: Schedule;
  /** As committed, by record locator. Whoever saves one puts a new record in its place. */
  bookings: Map<string, Booking>;
  members: Member[];
  /** Phones that may be sent messages, by their push token. */
  devices: Map<string, Device>;
  /** By token. */
  sessions: Map<string, Session>;
}

export interface Device {
  isActive: boolean;
  language: string | null;
  culture: string | null;
  /** Whether the phone gets a member's messages, by customer number. */
  members: Map<string, boolean>;
  recordLocators: Set<string>;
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
  /** The committed one that the copy began as. If another stands in its place, somebody else has saved it. */
  savedBooking: Booking | null;
  /** When the last payment was posted; its outcome is not known at once. */
  paidAt: Date | null;
  isNextCommitRefused: boolean;
}
