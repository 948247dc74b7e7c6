/*
 * Builds the Expo configuration from fixed texts, the version in package.json and variables of the
 * build environment. The constants before the config hold what several sections must agree on,
 * such as the link host that Android, iOS and the Branch plugin share. Most variables have a
 * fallback, so the config can be read with none of them set. Over-the-air updates and the Sentry
 * plugin are switched off or left out instead when theirs are missing.
 */
import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';

// Keys of our accounts come from the environment of the build. Without them everything but their
// services works.
const facebookAppId = process.env.FACEBOOK_APP_ID ?? '000000000000000';
/**
 * The iOS URL scheme for Google sign-in is this id turned round: the ending is cut off and the
 * prefix "com.googleusercontent.apps." put before the rest. "123-abc.apps.googleusercontent.com"
 * becomes "com.googleusercontent.apps.123-abc". An id without that ending is used whole, so the
 * fallback gives "com.googleusercontent.apps.placeholder".
 */
const googleIosClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? 'placeholder';
/**
 * Only the bare host is kept, because intent filters and "applinks:" entries take no scheme or
 * path. The URL constructor throws on text without a scheme, so a malformed variable stops the
 * build here. The fallback's ending "invalid" is reserved and never resolves.
 */
const shareLinkHost = new URL(process.env.EXPO_PUBLIC_SHARE_LINK_URL ?? 'https://vemora.invalid/')
  .hostname;
/**
 * With "||" an empty variable counts as missing too; Number('') would make it version code 0. It
 * stays text because iOS wants a string, while Android gets a number: "42" becomes '42' and 42. It
 * must be a whole number, since "1.2.3" would turn into NaN for Android.
 */
const buildNumber = process.env.BUILD_NUMBER || '1';
/**
 * Either may be undefined. The organization alone decides whether the plugin is added at the end
 * of the list.
 */
const sentry = { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT };

/**
 * The system shows these texts when it asks for a permission. Two plugins take the same text for
 * photos, so the prompt doesn't depend on which of them writes it last.
 */
const use = {
  camera: 'Vemora uses the camera for photos of your dishes and for your live streams.',
  microphone: 'Vemora uses the microphone for your videos and live streams.',
  photos: 'Vemora lets you choose photos and videos of your dishes to share.',
  savePhotos: 'Vemora saves pictures of recipes to your photos.',
  tracking:
    'Facebook learns what you do in Vemora, whatever you choose. Only if you allow this can you sign in with Facebook, and can it link that to what you do elsewhere.',
};

// Two plugins need it: one creates the Android resource, the other tells Firebase about it.
const notificationIcon = './app/assets/images/notification.png';

/**
 * With the "appVersion" policy an update reaches only builds of the same version, so a change to
 * native code needs a new version in package.json before updates for it are published.
 */
const config: ExpoConfig = {
  name: 'Vemora',
  slug: 'vemora',
  scheme: 'vemora',
  version,
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: './app/assets/images/icon.png',
  experiments: { reactCompiler: true },
  runtimeVersion: { policy: 'appVersion' },
  // The app sets the channel itself, because it depends on the platform.
  updates: process.env.UPDATES_URL
    ? { url: process.env.UPDATES_URL, requestHeaders: { 'expo-channel-name': '' } }
    : { enabled: false },
  android: {
    package: 'com.vemora.app',
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './native/google-services.json',
    adaptiveIcon: {
      foregroundImage: './app/assets/images/adaptive-icon.png',
      monochromeImage: './app/assets/images/adaptive-icon.png',
      backgroundColor: '#FA7268',
    },
    // Libraries ask for these to share the screen, to notify at an exact time and to change "Do Not
    // Disturb". We do none of it, and stores and users would ask why.
    blockedPermissions: [
      'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.ACCESS_NOTIFICATION_POLICY',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: { scheme: 'https', host: shareLinkHost },
      },
    ],
  },
  ios: {
    bundleIdentifier: 'com.vemora.app',
    buildNumber,
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? './native/GoogleService-Info.plist',
    associatedDomains: [`applinks:${shareLinkHost}`],
    infoPlist: { UIBackgroundModes: ['remote-notification'] },
    entitlements: { 'aps-environment': 'development' }, // signing for the store makes it "production"
  },
  web: { output: 'single', favicon: './app/assets/images/favicon.png' },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging', 'RNFBRemoteConfig'],
        },
      },
    ],
    [
      'expo-splash-screen',
      { image: './app/assets/images/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: use.camera,
        microphonePermission: use.microphone,
        photosPermission: use.photos,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: use.photos,
        savePhotosPermission: use.savePhotos,
        granularPermissions: ['photo', 'video'],
      },
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: facebookAppId,
        clientToken: process.env.FACEBOOK_CLIENT_TOKEN ?? 'placeholder',
        displayName: 'Vemora',
        scheme: `fb${facebookAppId}`,
        iosUserTrackingPermission: use.tracking,
      },
    ],
    [
      '@react-native-google-signin/google-signin',
      {
        iosUrlScheme: `com.googleusercontent.apps.${googleIosClientId.replace('.apps.googleusercontent.com', '')}`,
      },
    ],
    [
      'react-native-share',
      {
        ios: ['fb', 'instagram', 'instagram-stories', 'whatsapp', 'tg'],
        android: [
          'com.facebook.katana',
          'com.instagram.android',
          'com.whatsapp',
          'com.whatsapp.w4b',
          'org.telegram.messenger',
        ],
      },
    ],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'AppTrackingTransparency',
          'Camera',
          'Microphone',
          'Notifications',
          'PhotoLibrary',
        ],
      },
    ],
    [
      '@config-plugins/react-native-branch',
      { apiKey: process.env.BRANCH_KEY ?? 'placeholder', iosAppDomain: shareLinkHost },
    ],
    [
      'react-native-notify-kit',
      {
        android: {
          icons: [{ name: 'notification_icon', path: notificationIcon, type: 'small' }],
        },
      },
    ],
    'expo-video',
    'expo-mail-composer',
    'expo-apple-authentication',
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-updates',
    // Its Swift packages don't work with static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    'react-native-compressor',
    'react-native-image-marker',
    ['./native/withAppName.ts', 'Vemora'],
    './native/withRefusedPages.ts',
    './native/withoutOverlays.ts',
    './native/withPrivacyManifest.ts',
    // This plugin only uploads source maps. Without an account it would make release builds fail.
    ...(sentry.organization ? [['@sentry/react-native/expo', sentry] as [string, object]] : []),
  ],
};

/**
 * Expo evaluates this module whenever it needs the config, so the variables must be set for each
 * command that reads it, not only for the native build.
 */
export default config;
