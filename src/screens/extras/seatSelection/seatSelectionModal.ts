export enum SeatSelectionModal {
  ExitRowSeatElegible = 'exitRowSeatElegible',
  ExitRowSeatInelegible = 'exitRowSeatInelegible',
  ExitRowSeatsRemainingChild = 'exitRowSeatsRemainingChild',
  ExitRowSeatsRemainingSSR = 'exitRowSeatsRemainingSSR',
  /** The airline assigns the passenger's seat. */
  PassengerSSR = 'passengerSSR',
  ExitSeatSelection = 'exitSeatSelection',
  /** Warns a traveller who leaves without using the credit from their earlier seats. */
  Credit = 'credit',
  FlightDropdown = 'flightDropdown',
  Legend = 'legend',
  Updating = 'updating',
  SelectionComplete = 'selectionComplete',
}
