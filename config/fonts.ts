import { type ConfigPlugin, withPlugins } from 'expo/config-plugins';

const weights = {
  'WorkSans-Thin': 100,
  'WorkSans-Light': 300,
  'WorkSans-Regular': 400,
  'WorkSans-Medium': 500,
  'WorkSans-SemiBold': 600,
  'Aeonik-Bold': 700,
};

const faces = Object.entries(weights).map(([name, weight]) => ({
  name,
  weight,
  path: `./src/assets/fonts/${name}.ttf`,
}));

const family = (fontFamily: string, start: string) => ({
  fontFamily,
  fontDefinitions: faces.filter(({ name }) => name.startsWith(start)),
});

/** Embeds the fonts in the phones' apps, under the names that styles use. */
const withEmbeddedFonts: ConfigPlugin = (config) =>
  withPlugins(config, [
    [
      'expo-font',
      {
        // iOS takes the fonts' names from the files.
        ios: { fonts: faces.map(({ path }) => path) },
        android: {
          fonts: [
            ...faces.map(({ name }) => family(name, name)),
            family('Work Sans', 'WorkSans-'),
            family('Aeonik', 'Aeonik-'),
          ],
        },
      },
    ],
  ]);

export default withEmbeddedFonts;
