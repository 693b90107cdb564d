import type { ExpoConfig } from 'expo/config';
import record from './src/app/record.json';

/** Host of the links that phones hand to the app, as `src/app/settings.ts` has it. */
const linkHost = process.env.EXPO_PUBLIC_LINK_HOST ?? 'app.qv.example';

const schemes = ['larkspire', 'qv'];

/** Addresses that the app hands to the phone, beside safe pages. */
const openedSchemes = ['http', 'tel', 'mailto'];

const appGroup = `group.${record.bundleId}`;

const config: ExpoConfig = {
  name: record.displayName,
  slug: 'qv',
  version: record.version,
  icon: './src/assets/images/icon.png',
  platforms: ['ios', 'android', 'web'],
  scheme: schemes,
  ios: {
    userInterfaceStyle: 'automatic',
    bundleIdentifier: record.bundleId,
    associatedDomains: [`applinks:${linkHost}`],
    // The wallet extension reads its part of the storage there.
    entitlements: { 'com.apple.security.application-groups': [appGroup] },
    infoPlist: {
      AppGroupIdentifier: appGroup,
      NSCameraUsageDescription: 'QV uses the camera to check who you are and to light up your meter.',
      NSFaceIDUsageDescription: 'QV asks for your face before it shows your account.',
      // Web pages offer all of this by themselves, and without a reason the phone would end the app.
      NSMicrophoneUsageDescription: 'QV uses the microphone for videos that you take to send to us.',
      NSPhotoLibraryAddUsageDescription: 'QV saves the pictures of a page that you choose to keep.',
      NSPhotoLibraryUsageDescription: 'QV uses your photos for those that you choose to send to us.',
      // An iPhone says that nothing opens other addresses, not even the app itself.
      LSApplicationQueriesSchemes: [...schemes, ...openedSchemes],
    },
  },
  android: {
    package: record.bundleId,
    adaptiveIcon: { foregroundImage: './src/assets/images/icon-android.png', backgroundColor: '#550091' },
    // The session must not travel in a backup.
    allowBackup: false,
    // The supplier's file for push messages. Without it the app runs, and card alerts can't be switched on.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: ['android.permission.CAMERA'],
    // Packages ask for these, and nothing in the app needs them.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: linkHost }],
      },
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'applinks', host: linkHost }],
      },
    ],
  },
  plugins: [
    ['./config/nativeRoots', { main: record.name, googleWallet: record.googleWalletAppName }],
    './config/fonts',
    './config/pushServices',
    './config/androidShrinker',
    ['./config/openedSchemes', openedSchemes],
    // Android shows the shape alone, and would make a white square of the app's icon.
    ['expo-notifications', { icon: './src/assets/images/notification.png', color: '#550091' }],
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/splash.png',
        imageWidth: 160,
        backgroundColor: '#ffffff',
        dark: { image: './src/assets/images/splash-dark.png', backgroundColor: '#121212' },
      },
    ],
    // Keeps the stores out of copies of the phone, too.
    'expo-secure-store',
    ['react-native-permissions', { iosPermissions: ['Notifications'] }],
  ],
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/favicon.png' },
};

export default config;
