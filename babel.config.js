module.exports = api => {
  api.cache(true);
  return {
    // The app needs `zod` only when it checks the first response, so do not load it at the start.
    presets: [['babel-preset-expo', { lazyImports: ['zod/mini'] }]],
    // In the app, Metro makes all modules strict. This does the same in tests, so that writing to frozen state fails there, too.
    env: { test: { plugins: ['@babel/plugin-transform-modules-commonjs'] } },
  };
};
