/** Does nothing on phones. Browsers use `openScreenFromUrl.web.ts`. */
export function openScreenFromUrl() {}
