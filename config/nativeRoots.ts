import { writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
} from 'expo/config-plugins';

type Roots = { main: string; googleWallet: string };

/** The stock projects change with Expo's releases; a place that is gone must not go unnoticed. */
function replace(text: string, from: string, to: string) {
  if (!text.includes(from)) throw new Error(`The native project has no longer: ${from}`);
  return text.replace(from, to);
}

/**
 * Whoever returns to an app that Android has ended meanwhile starts it anew. A link or message that comes just then
 * reaches the activity before anybody listens, and is what started it.
 */
const NEWEST_INTENT = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Without a new one, Android hands over the old link or message again. The wallet's activity still needs its own. */
const FORGET_INTENT = `val isReturn = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReturn && this !is GoogleWalletActivity) intent = Intent(Intent.ACTION_MAIN)`;

/**
 * Makes the native projects start the app's root components by their names: the main one from the launcher,
 * and on Android a second one when Google Wallet asks for a card to be activated.
 */
const withNativeRoots: ConfigPlugin<Roots> = (config, { main, googleWallet }) => {
  config = withAppDelegate(config, (config) => {
    const file = config.modResults;
    const window = '  var window: UIWindow?\n';
    const name = `  var reactNativeFactoryModuleName: String { "${main}" }\n`;
    file.contents = replace(file.contents, window, window + name);
    return config;
  });

  config = withMainActivity(config, (config) => {
    const file = config.modResults;
    file.contents = replace(file.contents, 'String = "main"', `String = "${main}"`);
    const start = 'class MainActivity : ReactActivity() {';
    file.contents = replace(file.contents, start, `open ${start}\n${NEWEST_INTENT}`);
    file.contents = replace(
      file.contents,
      'super.onCreate(null)',
      `${FORGET_INTENT}\n    super.onCreate(null)`,
    );
    // The picture for the app switcher is taken before the app can cover itself, and kept on the disk.
    const withoutPicture =
      'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';
    file.contents = replace(
      file.contents,
      'super.onCreate(null)',
      `super.onCreate(null)\n    ${withoutPicture}`,
    );
    file.contents = replace(
      file.contents,
      'import android.os.Build',
      'import android.content.Intent\nimport android.os.Build',
    );
    return config;
  });

  config = withDangerousMod(config, [
    'android',
    async (config) => {
      const { path: mainActivity } = await AndroidConfig.Paths.getMainActivityAsync(
        config.modRequest.projectRoot,
      );
      writeFileSync(
        join(dirname(mainActivity), 'GoogleWalletActivity.kt'),
        `package ${config.android!.package}

class GoogleWalletActivity : MainActivity() {
  override fun getMainComponentName(): String = "${googleWallet}"
}
`,
      );
      return config;
    },
  ]);

  return withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const { $: mainActivity } = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    application.activity!.push({
      $: {
        ...mainActivity,
        'android:name': '.GoogleWalletActivity',
        // It answers the wallet that started it, so it runs in the wallet's task.
        'android:launchMode': 'standard',
      },
      'intent-filter': [
        {
          action: [{ $: { 'android:name': `${config.android!.package}.ACTIVATE_TOKEN` } }],
          category: [{ $: { 'android:name': 'android.intent.category.DEFAULT' } }],
        },
      ],
    });
    return config;
  });
};

export default withNativeRoots;
