/** How a form field looks. */
export enum BaseTextInputState {
  Default = 0,
  Focused = 1,
  Disabled = 2,
  Error = 3,
}

/**
 * Only undefined, null and false count as valid, so even an empty string gives the error state.
 */
export function getFieldState(error: unknown): BaseTextInputState | undefined {
  const isValid = error === undefined || error === null || error === false;
  return isValid ? undefined : BaseTextInputState.Error;
}
