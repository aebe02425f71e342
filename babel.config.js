module.exports = api => {
  api.cache(true);
  return {
    // Response formats are built when the first answer is checked; the checker's package need not load before.
    presets: [['babel-preset-expo', { lazyImports: ['zod/mini'] }]],
    // Makes modules strict, as Metro does for the app: writing to frozen state fails in tests, too.
    env: { test: { plugins: ['@babel/plugin-transform-modules-commonjs'] } },
  };
};
