/** Numbered as in the reservation system. */
export enum SeatAvailability {
  Unknown = 0,
  Reserved = 1,
  Blocked = 2,
  HeldForAnotherSession = 3,
  HeldForThisSession = 4,
  Open = 5,
  Missing = 6,
  CheckedIn = 7,
  FleetBlocked = 8,
  Restricted = 9,
  Broken = 10,
  ReservedForPnr = 11,
  SoftBlocked = 12,
  Unavailable = 13,
}

/** The units of a seat map. Numbered as in the reservation system, which skips 11. */
export enum UnitType {
  None = 0,
  NormalSeat = 1,
  LargeSeat = 2,
  Couchette = 3,
  Compartment = 4,
  Table = 5,
  Wall = 6,
  Window = 7,
  Door = 8,
  Stairs = 9,
  Wing = 10,
  Other = 12,
  Bulkhead = 13,
  BedOneOfThree = 14,
  BedTwoOfThree = 15,
  BedThreeOfThree = 16,
  BedOneOfTwo = 17,
  BedTwoOfTwo = 18,
  Bed = 19,
  Exit = 20,
  LabelRuler = 21,
  GenericUnitResizableArea = 22,
  Lavatory = 23,
  LavatoryWithHandicappedFacilities = 24,
  Luggage = 25,
  MovableCompartmentDivider = 26,
  Bar = 27,
  Closet = 28,
  Galley = 29,
  MovieScreen = 30,
  Storage = 31,
}

/** The keys of a booked seat's `propertyList`. `True` is no key, but the value of each property that the seat has. */
export enum SeatProperties {
  Aisle = 'AISLE',
  BrevanClassic = 'CLASSIC',
  BrevanClassicAmplo = 'CLASAMPL',
  BrevanReserve = 'RESERVE',
  True = 'TRUE',
  Window = 'WINDOW',
}

/** The seat products on sale. */
export enum SeatFareType {
  Reserve = 0,
  Amplo = 1,
  Classic = 2,
}

export enum PassengerSeatFeeType {
  /** The seat is included in the fare. */
  Included = 0,
  Amount = 1,
}

/** Services that limit which seats a passenger can take. */
export enum PassengerSSRService {
  SpecialAssistance = 0,
  PetInCabin = 1,
}

/** Numbered as in the reservation system. */
export enum SeatAssignmentMode {
  AutoDetermine = 0,
  PreSeatAssignment = 1,
  WebCheckIn = 2,
}

/** The seat product of a booked seat. */
export enum SeatType {
  BrevanClassic = 0,
  BrevanClassicAmplo = 1,
  BrevanReserve = 2,
}

export enum SeatProperty {
  Aisle = 0,
  Window = 1,
}
