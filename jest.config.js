// Playwright sends functions to the page as source code, so Babel may only change their types and imports.
const asWritten = {
  configFile: false,
  presets: ['@babel/preset-typescript'],
  plugins: ['@babel/plugin-transform-modules-commonjs'],
};

module.exports = {
  // Only a test that hangs takes this long, even on a busy machine.
  testTimeout: 180_000,
  reporters: ['default', '<rootDir>/tests/support/closingLine.js'],
  projects: [
    {
      displayName: 'unit',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/tests/support/browserEnvironment.js',
      setupFiles: ['<rootDir>/tests/support/phoneEngine.ts'],
      setupFilesAfterEnv: ['<rootDir>/tests/support/unitPatience.ts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    },
    {
      displayName: 'journeys',
      testEnvironment: 'node',
      transform: { '\\.tsx?$': ['babel-jest', asWritten] },
      testMatch: ['<rootDir>/tests/**/*.test.ts'],
    },
  ],
};
