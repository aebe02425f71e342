/** A browser has no native modules. */
export const requireNativeModules = (): void => {};
