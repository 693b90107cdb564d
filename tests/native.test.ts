import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from '../scripts/run';
import { buildSettings } from '@/core/buildSettings';
import { openOtherApp } from '@/core/navigation/openOtherApp';

jest.mock('@/core/platform/links', () => ({ openUrl: async () => {} }));

const root = join(__dirname, '..');
/** The app's own native module. */
const MODULE = 'google-wallet-activity';
const NEEDED = [
  'package.json',
  'tsconfig.json',
  'app.config.ts',
  'config',
  'modules',
  'src/core/record.json',
  'src/assets',
];
let project: string;
const read = (path: string) => readFileSync(join(project, path), 'utf8');

beforeAll(async () => {
  project = mkdtempSync(join(tmpdir(), 'native-'));
  for (const path of NEEDED) {
    cpSync(join(root, path), join(project, path), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  await run('expo', ['prebuild', '--no-install', project]);
}, 180_000);

afterAll(() => rmSync(project, { recursive: true, force: true }));

/** Packages for React Native's old architecture. Their authors support them on the new one's compatibility layer. */
const OLD_ARCHITECTURE = [
  '@react-native-masked-view/masked-view',
  'react-native-adjust',
  'react-native-device-info',
  'react-native-get-random-values',
];

test('every other native package is made for the new architecture', () => {
  const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const left = Object.keys(dependencies).filter((name) => {
    const folder = join(root, 'node_modules', name);
    const files = readdirSync(folder);
    const isNative = files.some((file) => /^(android|ios)$|\.podspec$/.test(file));
    const isNew = files.some((file) => /^(expo-module\.config\.json|nitro\.json|nitrogen)$/.test(file));
    return (
      isNative &&
      !isNew &&
      !('codegenConfig' in JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')))
    );
  });
  expect(left).toEqual(OLD_ARCHITECTURE);
});

test('Expo leaves tsconfig.json as it is when the app runs on a phone', () => {
  execFileSync(join(root, 'node_modules/.bin/expo'), ['customize', 'tsconfig.json'], {
    cwd: project,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
  expect(read('tsconfig.json')).toBe(readFileSync(join(root, 'tsconfig.json'), 'utf8'));
});

describe('The native projects made from the configuration', () => {
  test('Android: the launcher, links and Google Wallet open the right root', () => {
    const manifest = read('android/app/src/main/AndroidManifest.xml');
    const [, launcher, wallet] = manifest.split('<activity ');
    expect(read('android/app/src/main/res/values/strings.xml')).toContain(
      '<string name="app_name">QV</string>',
    );

    expect(launcher).toContain('android:name=".MainActivity"');
    expect(launcher).toContain('android.intent.category.LAUNCHER');
    expect(launcher).toContain('<data android:scheme="larkspire"/>');
    expect(launcher).toContain('<data android:scheme="qv"/>');
    expect(launcher).toContain(`<data android:scheme="https" android:host="${buildSettings.linkHost}"/>`);
    expect(read('android/app/src/main/java/example/qv/app/MainActivity.kt')).toContain(
      'getMainComponentName(): String = "vantorel"',
    );

    // Without this entry, Android reports that the phone can't dial.
    expect(manifest).toContain('<data android:scheme="tel"/>');

    // The identity check and the torch need the camera. The app needs no overlays and no advertising id.
    expect(manifest).toContain('<uses-permission android:name="android.permission.CAMERA"/>');
    for (const unused of ['SYSTEM_ALERT_WINDOW', 'AD_ID']) {
      expect(manifest).toMatch(new RegExp(`${unused}" tools:node="remove"`));
    }

    // The customer's data must not be in the phone's backups, or in the app switcher's screenshot.
    expect(manifest).toContain('android:allowBackup="false"');
    expect(manifest).toContain('android:dataExtractionRules="@xml/secure_store_data_extraction_rules"');
    expect(read('android/app/src/main/java/example/qv/app/MainActivity.kt')).toContain(
      'setRecentsScreenshotEnabled(false)',
    );

    // Other apps must not get into this app's task, or lie over a payment that the customer approves.
    expect(launcher).toContain('android:taskAffinity=""');
    expect(manifest).toContain('<uses-permission android:name="android.permission.HIDE_OVERLAY_WINDOWS"/>');
    expect(read('android/app/src/main/java/example/qv/app/MainActivity.kt')).toContain(
      'window.setHideOverlayWindows(true)',
    );

    expect(wallet).toContain('android:name=".GoogleWalletActivity"');
    expect(wallet).toContain('<action android:name="example.qv.app.ACTIVATE_TOKEN"/>');
    const walletActivity = read('android/app/src/main/java/example/qv/app/GoogleWalletActivity.kt');
    expect(walletActivity).toContain('getMainComponentName(): String = "googleWalletApp"');
    // Its end must not take along the web pages and sheets of the app behind it.
    expect(walletActivity).toContain('reactDelegate?.unloadApp() else super.onDestroy()');
  });

  test('Pages can’t open links into the app as if they led to another one', async () => {
    const [, launcher] = read('android/app/src/main/AndroidManifest.xml').split('<activity ');
    const [, types] = read('ios/QV/Info.plist').split('<key>CFBundleURLTypes</key>');
    const schemes = [
      ...launcher!.matchAll(/android:scheme="([^"]+)"/g),
      ...types!.split('<key>CFBundleVersion</key>')[0]!.matchAll(/<string>([^<]+)<\/string>/g),
    ].map(([, scheme]) => scheme!);
    expect(schemes).toContain('example.qv.app');
    expect(await openOtherApp('bank://pay')).toBe(true);
    for (const scheme of schemes.filter((name) => name !== 'https'))
      expect([scheme, await openOtherApp(`${scheme}://home`)]).toEqual([scheme, false]);
  });

  test('Android: web pages and their frames get no camera', () => {
    const folder = 'android/app/src/main/java/example/qv/app';
    expect(read(`${folder}/MainApplication.kt`)).toMatch(
      /PackageList\(this\)\.packages\.apply \{\s+add\(WebViewsWithoutCamera\(\)\)/,
    );
    expect(read(`${folder}/WebViewsWithoutCamera.kt`)).toContain(
      'onPermissionRequest(request: PermissionRequest) = request.deny()',
    );
    // The app's view has the same name as the package's. React Native has to take the one that was added last, and not
    // ask the package first.
    const source = (path: string) => readFileSync(join(root, 'node_modules', path), 'utf8');
    expect(
      source('react-native/ReactAndroid/src/main/java/com/facebook/react/runtime/ReactInstance.kt'),
    ).toContain('viewManagerMap[viewManager.name] = viewManager\n');
    const webView = 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
    expect(source(`${webView}/RNCWebViewPackage.java`)).not.toContain('ViewManagerOnDemand');
  });

  test("Android: the app's own module is linked, under the name by which the app asks for it", async () => {
    const args = ['resolve', '--platform', 'android', '--project-root', project, '--json'];
    const { modules } = JSON.parse(await run('expo-modules-autolinking', args));
    const own = modules.find(({ packageName }: { packageName: string }) => packageName === MODULE);
    const [linked] = own.projects[0].modules;
    const source = read(
      `modules/${MODULE}/android/src/main/java/${linked.classifier.replaceAll('.', '/')}.kt`,
    );
    const [, name] = /Name\("(\w+)"\)/.exec(source)!;
    const seam = readFileSync(join(root, 'src/core/platform/phone-wallets/google.ts'), 'utf8');
    expect(seam).toContain(`requireOptionalNativeModule<ActivityModule>('${name}')`);
    // The module has each function that the app calls.
    const [, called] = /type ActivityModule = \{(.*?)\n\}/s.exec(seam)!;
    for (const [, method] of called!.matchAll(/^ {2}(\w+)\(/gm))
      expect(source).toContain(`Function("${method}")`);
    // After the log-out, no cookie of the customer may stay on the disk.
    expect(source).toContain('CookieManager.getInstance().flush()');
  });

  test('Android: no package asks to hear of screenshots, which the phone would announce to the customer', async () => {
    const args = ['resolve', '--platform', 'android', '--project-root', project, '--json'];
    const { modules } = JSON.parse(await run('expo-modules-autolinking', args));
    const names = modules.map(({ packageName }: { packageName: string }) => packageName);
    expect(names).toContain('expo-clipboard');
    expect(names).not.toContain('expo-screen-capture');
  });

  test('Android: a release keeps the classes that are found by name', () => {
    expect(read('android/gradle.properties')).toContain('android.enableMinifyInReleaseBuilds=true');
    const rules = read('android/app/proguard-rules.pro');
    expect(rules).toContain('-keep class com.adjust.sdk.** { *; }');
    expect(rules).toContain('-keep class com.android.installreferrer.** { *; }');
    // Expo creates the app's own module by reflection, and its rule keeps the constructor.
    const expoRules = readFileSync(
      join(root, 'node_modules/expo-modules-core/android/proguard-rules.pro'),
      'utf8',
    );
    expect(expoRules).toMatch(
      /-keep\S* class \* extends expo\.modules\.kotlin\.modules\.Module \{\s+public <init>\(\);/,
    );
  });

  test('A release without an account of the crash reporter uploads no source maps', () => {
    const gradle = read('android/app/build.gradle');
    expect(gradle).toMatch(
      /sentry\.gradle.*\nproject\.ext\.shouldSentryAutoUploadGeneral = \{ -> return false \}/,
    );
    const xcode = read('ios/QV.xcodeproj/project.pbxproj');
    expect(xcode.match(/SENTRY_DISABLE_AUTO_UPLOAD=true/g)).toHaveLength(2);
  });

  test('iOS: the launcher and links open the main root', () => {
    const info = read('ios/QV/Info.plist').replaceAll(/\s+/g, '');
    expect(info).toContain('<key>CFBundleDisplayName</key><string>QV</string>');
    expect(info).toContain('<string>larkspire</string><string>qv</string>');
    expect(info).toContain('<string>QVasksforyourfacebeforeitshowsyouraccount.</string>');
    const entitlements = read('ios/QV/QV.entitlements');
    expect(entitlements).toContain(`<string>applinks:${buildSettings.linkHost}</string>`);
    // The keychain group that holds the key of the encrypted stores.
    expect(entitlements).toContain('<string>group.example.qv.app</string>');
    expect(read('ios/QV/AppDelegate.swift')).toContain('reactNativeFactoryModuleName: String { "vantorel" }');
    // A response must not stay on the phone for the next customer.
    expect(read('ios/QV/AppDelegate.swift')).toContain('URLCache.shared.diskCapacity = 0');
    // The scene delegate starts the root and receives links. iOS 27 ends an app without one at launch.
    expect(info).toContain(
      '<key>UISceneDelegateClassName</key><string>$(PRODUCT_MODULE_NAME).SceneDelegate</string>',
    );
    expect(read('ios/QV/SceneDelegate.swift')).toContain('class SceneDelegate: ExpoAppSceneDelegate');
    const files = read('ios/QV.xcodeproj/project.pbxproj');
    expect(files).toContain('SceneDelegate.swift in Sources');
    // The App Store refuses an app that doesn't say why it reads such data.
    expect(files).toContain('PrivacyInfo.xcprivacy in Resources');
    const privacy = read('ios/QV/PrivacyInfo.xcprivacy');
    expect(privacy).toContain('<string>NSPrivacyAccessedAPICategoryFileTimestamp</string>');
    expect(privacy).toContain('<string>NSPrivacyCollectedDataTypePaymentInfo</string>');
  });
});
