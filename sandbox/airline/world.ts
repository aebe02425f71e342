import type { Booking } from './booking';
import type { Member } from './member';
import type { Schedule } from './schedule';
import type { Clock } from './time';

/** The state of one sandbox airline. A reset replaces it. */
export interface World {
  clock: Clock;
  schedule: Schedule;
  /** The saved bookings, by record locator. A save replaces the object instead of changing it. */
  bookings: Map<string, Booking>;
  members: Member[];
  /** The phones that are registered for notifications, by push token. */
  devices: Map<string, Device>;
  /** Sessions by token. */
  sessions: Map<string, Session>;
}

export interface Device {
  isActive: boolean;
  language: string | null;
  culture: string | null;
  /** The customer numbers of the members who have used the phone, and whether it gets their notifications. */
  members: Map<string, boolean>;
  recordLocators: Set<string>;
}

/** A session is what the reservation system keeps for a token. */
export interface Session {
  token: string;
  /** The signed-in member, or null for a guest. */
  member: Member | null;
  actingRole: string;
  lastUsed: Date;
  /** The session's booking: a copy of the saved booking, with unsaved changes. */
  booking: Booking | null;
  /**
   * The saved booking of which `booking` is a copy. If `World.bookings` has another object by now, another session has saved the
   * booking.
   */
  savedBooking: Booking | null;
  /** When the last payment or refund was sent. The booking's status is unavailable for a moment after that. */
  paidAt: Date | null;
  isNextCommitRefused: boolean;
}
