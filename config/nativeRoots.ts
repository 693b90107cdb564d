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

/**
 * iPhones keep responses, such as a downloaded bill, and may give them to the next customer. No package can delete them
 * at the log-out, so none are kept.
 */
const NO_RESPONSE_CACHE = `    URLCache.shared.memoryCapacity = 0
    URLCache.shared.diskCapacity = 0
`;

type Roots = { main: string; googleWallet: string };

/** Expo's native templates change with its releases. A text that is no longer there has to fail the build. */
function replace(text: string, from: string, to: string) {
  if (!text.includes(from)) throw new Error(`The native project has no longer: ${from}`);
  return text.replace(from, to);
}

/**
 * After Android has ended the app in the background, a link or push message restarts it, and arrives before
 * JavaScript listens. Kept as the activity's intent, it is read as the one that started the app.
 */
const NEWEST_INTENT = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * On a return from the recent apps, Android delivers the old link or message again, so it is dropped. The wallet's
 * activity still needs its own intent.
 */
const FORGET_INTENT = `val isReturn = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReturn && this !is GoogleWalletActivity) intent = Intent(Intent.ACTION_MAIN)`;

/**
 * Android takes the app switcher's picture before the app can cover itself, and keeps it on the disk. Other apps'
 * windows could lie over a payment that the customer approves.
 */
const PROTECT_WINDOW = `if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) window.setHideOverlayWindows(true)`;

/**
 * The activity for Google Wallet. Both activities share React Native's host. When an activity is destroyed, the host
 * destroys all web pages and sheets of the process, so this one ends only its own root while the app lives behind it.
 */
const walletActivity = (appPackage: string, root: string) => `package ${appPackage}

import android.app.Activity
import android.os.Bundle
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultReactActivityDelegate
import expo.modules.ReactActivityDelegateWrapper
import java.lang.ref.WeakReference

class GoogleWalletActivity : MainActivity() {
  private var behind = WeakReference<Activity>(null)

  override fun getMainComponentName(): String = "${root}"

  override fun onCreate(savedInstanceState: Bundle?) {
    behind = WeakReference(reactHost?.currentReactContext?.currentActivity)
    super.onCreate(savedInstanceState)
  }

  override fun createReactActivityDelegate(): ReactActivityDelegate =
    ReactActivityDelegateWrapper(
      this,
      object : DefaultReactActivityDelegate(this, mainComponentName) {
        override fun onDestroy() {
          if (behind.get()?.isDestroyed == false) reactDelegate?.unloadApp() else super.onDestroy()
        }
      }
    )
}
`;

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
    const start = '    let delegate = ReactNativeDelegate()\n';
    file.contents = replace(file.contents, start, NO_RESPONSE_CACHE + start);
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
    file.contents = replace(
      file.contents,
      'super.onCreate(null)',
      `super.onCreate(null)\n    ${PROTECT_WINDOW}`,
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
        walletActivity(config.android!.package!, googleWallet),
      );
      return config;
    },
  ]);

  return withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const { $: mainActivity } = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    // With the default affinity, another app could put a page of its own into this app's task.
    mainActivity['android:taskAffinity'] = '';
    application.activity!.push({
      $: {
        ...mainActivity,
        'android:name': '.GoogleWalletActivity',
        // The activity returns a result to Google Wallet, so it runs in the wallet's task.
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
