/** Only needed in the browser. */
export function openScreenFromUrl() {}
