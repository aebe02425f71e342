import type { BookingDesignator, BookingSegmentIdentifier } from './bookingJourney';

/** An entry in the list of a member's bookings. It contains what is needed to load the full booking. */
export interface BookingByPassenger {
  recordLocator?: string;
  firstName?: string;
  lastName?: string;
  segments: BookingSummarySegment[];
}

interface BookingSummarySegment {
  designator: BookingDesignator;
  identifier: BookingSegmentIdentifier;
  externalIdentifier: BookingSegmentIdentifier;
  legs: { designator: BookingDesignator }[];
}
