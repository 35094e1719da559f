const preset = require('jest-expo/android/jest-preset');

const SOURCES = '\\.[jt]sx?$';
const [transformer, options] = preset.transform[SOURCES];

/** Components and rules run as on the phone. */
const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/scripts'],
  setupFiles: ['<rootDir>/tests/unitSetup.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^tests/(.*)$': '<rootDir>/tests/$1' },
  transform: {
    ...preset.transform,
    [SOURCES]: [transformer, { ...options, plugins: [require.resolve('./tests/lazyImports.js')] }],
  },
};

module.exports = {
  projects: [app, '<rootDir>/server/jest.config.js'],
  // A busy machine may take its time over the first test of a file, which loads what it tests.
  testTimeout: 20_000,
};
