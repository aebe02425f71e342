/** Whether an overlay, such as a dialog, covers the app. Only set on iOS. */
export const overlayState = { isCoveringApp: false };
