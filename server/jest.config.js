/** The backend is tested as it runs: on plain Node, with real requests. */
module.exports = {
  displayName: 'server',
  testEnvironment: 'node',
  globalSetup: '<rootDir>/testing/filledData.ts',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/../src/$1' },
  transform: { '\\.m?[jt]s$': '<rootDir>/testing/transpile.js' },
  transformIgnorePatterns: ['/node_modules/(?!(hono|@hono|@remix-run)/)'],
};
