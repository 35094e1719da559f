const { spawnSync } = require('node:child_process');
const { registerHooks } = require('node:module');

// An editor runs a single test on the machine's own Node, which may be too old for the backend.
if (!registerHooks) {
  const { status } = spawnSync(require.resolve('./node_modules/.bin/node'), process.argv.slice(1), {
    stdio: 'inherit',
  });
  process.exit(status ?? 1);
}

const SOURCES = '\\.[jt]sx?$';

/** Components and rules run as on the phone. */
function appOn(platform, options) {
  const preset = `jest-expo/${platform}`;
  const { transform } = require(`${preset}/jest-preset`);
  const [transformer, settings] = transform[SOURCES];
  return {
    preset,
    setupFiles: ['<rootDir>/tests/unitSetup.ts'],
    moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^tests/(.*)$': '<rootDir>/tests/$1' },
    transform: {
      ...transform,
      [SOURCES]: [transformer, { ...settings, plugins: [require.resolve('./tests/lazyImports.js')] }],
    },
    ...options,
  };
}

module.exports = {
  projects: [
    appOn('android', { displayName: 'app', roots: ['<rootDir>/src', '<rootDir>/scripts'] }),
    // There one layer over another is a matter of its own.
    appOn('ios', { displayName: 'ios', roots: ['<rootDir>/src/core/screen/layers'] }),
    '<rootDir>/server/jest.config.js',
  ],
  // A busy machine may take its time over the first test of a file, which loads what it tests.
  testTimeout: 180_000,
};
