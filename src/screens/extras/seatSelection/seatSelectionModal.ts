export enum SeatSelectionModal {
  ExitRowSeatElegible = 'exitRowSeatElegible',
  ExitRowSeatInelegible = 'exitRowSeatInelegible',
  ExitRowSeatsRemainingChild = 'exitRowSeatsRemainingChild',
  ExitRowSeatsRemainingSSR = 'exitRowSeatsRemainingSSR',
  /** The airline assigns the passenger's seat. */
  PassengerSSR = 'passengerSSR',
  ExitSeatSelection = 'exitSeatSelection',
  /** What the old seats cost would be given up. */
  Credit = 'credit',
  FlightDropdown = 'flightDropdown',
  Legend = 'legend',
  Updating = 'updating',
  SelectionComplete = 'selectionComplete',
}
