const { transform } = require('jest-expo/jest-preset');

// A zone with a clock change, where dates counted in hours go wrong.
process.env.TZ = 'Europe/Helsinki';

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  'standard-navigation',
  'mobx',
  'mobx-react-lite',
  'd3-.*',
  'yoga-layout',
];

const shared = {
  setupFiles: ['./scripts/jestSetup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'], ...transform },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
};

module.exports = {
  // What a test draws first is often compiled meanwhile, which takes small machines their time.
  testTimeout: 60_000,
  // On a busy machine, a worker that has grown takes longer to end than Jest waits for it.
  workerIdleMemoryLimit: '300MB',
  projects: [
    { ...shared, displayName: 'iOS', preset: 'jest-expo/ios' },
    {
      ...shared,
      displayName: 'Android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/demo-backend/wholeApp.test.tsx'],
    },
  ],
};
