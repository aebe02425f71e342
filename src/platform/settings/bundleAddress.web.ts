/**
 * In a browser, the page's own address takes the place of the bundle's.
 */
export const getBundleAddress = (): string => location.href;
