import type { ExpoConfig } from 'expo/config';
import record from './src/core/record.json';

/** Host of the https links that open the app: `linkHost` in `src/core/buildSettings.ts`. */
const linkHost = process.env.EXPO_PUBLIC_LINK_HOST ?? 'app.qv.example';

const schemes = ['larkspire', 'qv'];

/** Schemes that the app opens in other apps, besides https. */
const openedSchemes = ['http', 'tel', 'mailto'];

/** The account and project of the crash reporter. */
const { SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;

const appGroup = `group.${record.bundleId}`;

/** Data that customers enter and data that the app sends by itself. All of it belongs to their account, and none is for advertising. */
const collected = {
  AppFunctionality: [
    'Name',
    'EmailAddress',
    'PhoneNumber',
    'PaymentInfo',
    'PhotosorVideos',
    'CustomerSupport',
    'UserID',
  ],
  Analytics: ['DeviceID', 'ProductInteraction', 'CrashData'],
};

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
    // The wallet extension shares the app's storage through this group.
    entitlements: { 'com.apple.security.application-groups': [appGroup] },
    // Apple's list of the data that the app collects. The build adds the manifests of the packages.
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: Object.entries(collected).flatMap(([purpose, types]) =>
        types.map((type) => ({
          NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
          NSPrivacyCollectedDataTypeLinked: true,
          NSPrivacyCollectedDataTypeTracking: false,
          NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
        })),
      ),
      // The stores read the sizes and times of their own files, and React Native its own settings.
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryFileTimestamp',
          NSPrivacyAccessedAPITypeReasons: ['C617.1'],
        },
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          NSPrivacyAccessedAPITypeReasons: ['CA92.1'],
        },
      ],
    },
    infoPlist: {
      AppGroupIdentifier: appGroup,
      NSCameraUsageDescription: 'QV uses the camera to check who you are and to light up your meter.',
      NSFaceIDUsageDescription: 'QV asks for your face before it shows your account.',
      // Web pages can ask for the microphone and photos. iOS ends an app that gives no reason for it.
      NSMicrophoneUsageDescription: 'QV uses the microphone for videos that you take to send to us.',
      NSPhotoLibraryAddUsageDescription: 'QV saves the pictures of a page that you choose to keep.',
      NSPhotoLibraryUsageDescription: 'QV uses your photos for those that you choose to send to us.',
      // For schemes that aren't listed here, iOS reports that no app opens them, not even this one.
      LSApplicationQueriesSchemes: [...schemes, ...openedSchemes],
    },
  },
  android: {
    package: record.bundleId,
    adaptiveIcon: { foregroundImage: './src/assets/images/icon-android.png', backgroundColor: '#550091' },
    // The session must not travel in a backup.
    allowBackup: false,
    // The supplier's Firebase file. Without it the app runs, but gets no push messages, and card alerts can't be
    // switched on.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: ['android.permission.CAMERA', 'android.permission.HIDE_OVERLAY_WINDOWS'],
    // Packages declare these permissions. The app needs none of them.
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
    './config/webCamera',
    ['./config/openedSchemes', openedSchemes],
    // Android draws a notification icon as a silhouette: the app's icon would be a white square.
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
    // Also keeps the encrypted stores out of transfers to another phone.
    'expo-secure-store',
    // Uploads each release's source maps, so that crash reports name our lines (docs/release.md).
    [
      '@sentry/react-native',
      {
        organization,
        project,
        disableAutoUpload: !organization || !project || !process.env.SENTRY_AUTH_TOKEN,
      },
    ],
    ['react-native-permissions', { iosPermissions: ['Notifications'] }],
  ],
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/favicon.png' },
  // In the browser build, each `import()` then loads all files that its code needs, also those that it shares.
  experiments: { chunking: { mode: 'granular' } },
};

export default config;
