import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'QV',
  slug: 'qv',
  version: '1.0.0',
  platforms: ['ios', 'android', 'web'],
  scheme: ['larkspire', 'qv'],
  userInterfaceStyle: 'automatic',
  web: { bundler: 'metro', output: 'single' },
};

export default config;
