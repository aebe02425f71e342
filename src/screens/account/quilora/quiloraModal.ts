/**
 * Names the dialogs of the loyalty page, of which one at a time can be current.
 */
export enum QuiloraModal {
  Wayfarer,
  Points,
  QualifyingSpend,
}
