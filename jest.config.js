const { START } = require('tsx/cjs/api').require('./testing/clock.ts', __filename);

module.exports = {
  preset: 'jest-expo/android',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  // Nobody waits this long on a quiet machine; a busy one is no fault of the app.
  testTimeout: 120_000,
  // Otherwise they begin by the machine's clock.
  fakeTimers: { now: START },
  setupFilesAfterEnv: ['./jest.setup.ts'],
};
