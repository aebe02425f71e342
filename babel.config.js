module.exports = api => {
  api.cache(true);
  // Response formats are built when the first answer is checked; the checker's package need not load before.
  return { presets: [['babel-preset-expo', { lazyImports: ['zod/mini'] }]] };
};
