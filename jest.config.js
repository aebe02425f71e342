module.exports = {
  reporters: ['default', '<rootDir>/tests/support/closingLine.js'],
  projects: [
    {
      displayName: 'unit',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/tests/support/browserEnvironment.js',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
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
