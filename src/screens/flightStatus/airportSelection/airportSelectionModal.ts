/**
 * Names the modal that can lie over the airport selection. Loading has the value 0, so code that
 * asks whether a modal is open must compare with null; a plain truth test would miss it.
 */
export enum AirportSelectionModal {
  Loading,
}
