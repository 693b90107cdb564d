import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Warns while the Android project is generated if the Firebase file for push messages is missing. */
const withPushServices: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    if (!config.android?.googleServicesFile) {
      console.warn(
        "Push messages won't reach this Android app: name the supplier's services file, GOOGLE_SERVICES_FILE=/path/google-services.json",
      );
    }
    return config;
  });

export default withPushServices;
