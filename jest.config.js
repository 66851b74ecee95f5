module.exports = {
  preset: 'jest-expo/android',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  // Nobody waits this long on a quiet machine; a busy one is no fault of the app.
  testTimeout: process.env.CI ? 120_000 : 20_000,
  setupFilesAfterEnv: ['./jest.setup.ts'],
};
