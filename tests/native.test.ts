import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from '../scripts/run';
import { settings } from '@/app/settings';

const root = join(__dirname, '..');
let project: string;
const read = (path: string) => readFileSync(join(project, path), 'utf8');

beforeAll(async () => {
  project = mkdtempSync(join(tmpdir(), 'native-'));
  for (const path of ['package.json', 'app.config.ts', 'config', 'src/app/record.json', 'src/assets']) {
    cpSync(join(root, path), join(project, path), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  await run('expo', ['prebuild', '--no-install', project]);
}, 180_000);

afterAll(() => rmSync(project, { recursive: true, force: true }));

describe('The native projects made from the configuration', () => {
  test('Android: launcher, links and the wallet each reach their root', () => {
    const manifest = read('android/app/src/main/AndroidManifest.xml');
    const [, launcher, wallet] = manifest.split('<activity ');
    expect(read('android/app/src/main/res/values/strings.xml')).toContain(
      '<string name="app_name">QV</string>',
    );

    expect(launcher).toContain('android:name=".MainActivity"');
    expect(launcher).toContain('android.intent.category.LAUNCHER');
    expect(launcher).toContain('<data android:scheme="larkspire"/>');
    expect(launcher).toContain('<data android:scheme="qv"/>');
    expect(launcher).toContain(`<data android:scheme="https" android:host="${settings.linkHost}"/>`);
    expect(read('android/app/src/main/java/example/qv/app/MainActivity.kt')).toContain(
      'getMainComponentName(): String = "vantorel"',
    );

    // Without it, Android says that the phone can't dial.
    expect(manifest).toContain('<data android:scheme="tel"/>');

    expect(wallet).toContain('android:name=".GoogleWalletActivity"');
    expect(wallet).toContain('<action android:name="example.qv.app.ACTIVATE_TOKEN"/>');
    expect(read('android/app/src/main/java/example/qv/app/GoogleWalletActivity.kt')).toContain(
      'getMainComponentName(): String = "googleWalletApp"',
    );
  });

  test('iOS: launcher and links reach the main root', () => {
    const info = read('ios/QV/Info.plist').replaceAll(/\s+/g, '');
    expect(info).toContain('<key>CFBundleDisplayName</key><string>QV</string>');
    expect(info).toContain('<string>larkspire</string><string>qv</string>');
    expect(read('ios/QV/QV.entitlements')).toContain(`<string>applinks:${settings.linkHost}</string>`);
    expect(read('ios/QV/AppDelegate.swift')).toContain('withModuleName: "vantorel"');
  });
});
