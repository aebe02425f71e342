/** Only needed in the browser. */
export function useBrowserWindow() {}
