export const bundleAddress = (): string => location.href;
