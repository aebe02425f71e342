module.exports = api => {
  api.cache(true);
  // Large packages that the start can do without: the response checker, and the drawer of barcodes.
  const lazyImports = ['zod/mini', 'bwip-js/browser'];
  return { presets: [['babel-preset-expo', { lazyImports }]] };
};
