import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** The rules of React Native and Expo keep all native modules, ours included. */
const RULES = `
# Adjust finds its own classes and the install referrer by name.
-keep class com.adjust.sdk.** { *; }
-keep class com.android.installreferrer.** { *; }

# Crash reports need the original names.
-dontobfuscate
`;

/** R8 removes classes from an Android release that no code refers to. These rules keep what is found by name. */
const withAndroidShrinker: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const file = join(config.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const rules = readFileSync(file, 'utf8');
      if (!rules.includes(RULES)) writeFileSync(file, rules + RULES);
      return config;
    },
  ]);

export default withAndroidShrinker;
