/** Only a browser has an address. */
export function openScreenFromUrl() {}
