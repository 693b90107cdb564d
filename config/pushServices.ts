import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Says at the making of the Android project what push messages lack. */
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
