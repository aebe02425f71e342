module.exports = api => {
  api.cache(true);
  return {
    // The app needs `zod` only when it checks the first response, so do not load it at the start.
    presets: [['babel-preset-expo', { lazyImports: ['zod/mini'] }]],
    // Makes modules strict, as Metro does for the app. Writing to frozen state then also fails in tests.
    env: { test: { plugins: ['@babel/plugin-transform-modules-commonjs'] } },
  };
};
