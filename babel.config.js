module.exports = api => {
  api.cache(true);
  return {
    // The response formats are built when the first response is checked, so `zod` does not have to load before that.
    presets: [['babel-preset-expo', { lazyImports: ['zod/mini'] }]],
    // Makes modules strict, as Metro does for the app. Writing to frozen state then also fails in tests.
    env: { test: { plugins: ['@babel/plugin-transform-modules-commonjs'] } },
  };
};
