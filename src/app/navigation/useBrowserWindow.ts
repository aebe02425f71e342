/** Does nothing on phones. Browsers use `useBrowserWindow.web.ts`. */
export function useBrowserWindow() {}
