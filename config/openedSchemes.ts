import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Android says that nothing opens an address unless the app has declared that it will ask. */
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
