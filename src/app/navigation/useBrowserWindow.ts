/** A phone has no window around the app. */
export function useBrowserWindow() {}
