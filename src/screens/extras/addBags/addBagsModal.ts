/**
 * Keys of the bags screen's own modals, drawn by AddBagsModals.
 */
export enum AddBagsModal {
  ExitAddBags = 'exitAddBags',
  BaggageDetails = 'baggageDetails',
  FareTypeSheet = 'fareTypeSheet',
  SelectionComplete = 'selectionComplete',
}
