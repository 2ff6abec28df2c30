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
];

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['./scripts/jestSetup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
};
