import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** For schemes that the manifest doesn't declare, Android reports that no app opens them. */
const withOpenedSchemes: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (config) => {
    config.modResults.manifest.queries.push({
      intent: schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return config;
  });

export default withOpenedSchemes;
