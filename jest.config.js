require('tsx/cjs');
const { toEnvironment } = require('./src/platform/settings/readSettings');
const { developmentSettings } = require('./scripts/developmentSettings');

// The app does not load without settings. A test that calls a service brings the address of its own airline.
const settings = toEnvironment(developmentSettings('http://localhost'));
Object.assign(process.env, { ...settings, ...process.env });

const shared = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/tests/support/browserEnvironment.js',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
module.exports = {
  reporters: ['default', '<rootDir>/tests/support/closingLine.js'],
  projects: [
    {
      ...shared,
      displayName: 'unit',
      testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    },
    {
      displayName: 'journeys',
      testEnvironment: 'node',
      transform: { '\\.tsx?$': 'babel-jest' },
      testMatch: ['<rootDir>/tests/**/*.test.ts'],
    },
  ],
};
