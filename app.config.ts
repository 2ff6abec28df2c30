import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Kovra Rovevo',
  slug: 'kovra-rovevo',
  version: '1.60.5',
  scheme: 'vantrel',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  web: { bundler: 'metro', output: 'single' },
};

export default config;
