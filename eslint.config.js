const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

// Only app/platform/ may import these. It has one module for each device facility or outside
// service, with a counterpart for browsers, and the rest of the app uses that.
const facilities = [
  '@react-native-async-storage/*',
  '@react-native-community/netinfo',
  '@react-native-firebase/*',
  '@react-native-google-signin/*',
  '@sentry/*',
  'expo-apple-authentication',
  'expo-clipboard',
  'expo-file-system',
  'expo-image-manipulator',
  'expo-image-picker',
  'expo-intent-launcher',
  'expo-keep-awake',
  'expo-localization',
  'expo-mail-composer',
  'expo-media-library',
  'expo-secure-store',
  'expo-splash-screen',
  'expo-updates',
  'expo-video',
  'expo-web-browser',
  'lottie-*',
  'mixpanel-react-native',
  'pusher-js',
  'react-native-agora',
  'react-native-branch',
  'react-native-compressor',
  'react-native-fbsdk-next',
  'react-native-image-marker',
  'react-native-mmkv',
  'react-native-notify-kit',
  'react-native-permissions',
  'react-native-share',
  'react-native-webview',
];

// The same for these parts of React Native, which are missing in browsers or do nothing there.
const deviceParts = [
  'ActionSheetIOS',
  'Alert',
  'Linking',
  'PermissionsAndroid',
  'Platform',
  'Settings',
  'Share',
  'ToastAndroid',
];

// The table in ARCHITECTURE.md: code imports from its own row and from those below.
const rows = [
  ['navigation', 'catalogue'],
  ['screens'],
  ['components'],
  ['hooks'],
  ['routing'],
  ['services', 'store', 'api', 'i18n'],
  ['models', 'platform', 'theme', 'utils', 'config'],
];

const useOurs = 'Use our module in app/platform/ (or add one there).';

function restrictions(folder, level) {
  const above = rows.slice(0, level).flat();
  const patterns = [];
  if (level > 0) {
    patterns.push({
      group: above.flatMap((name) => [`@/${name}/**`, `../**/${name}/**`]),
      message: `app/${folder}/ lies below it: see "Where things live" in ARCHITECTURE.md.`,
    });
  }
  if (['navigation', 'screens', 'components'].includes(folder)) {
    patterns.push({
      group: ['@/api/**', '@/models/eloquent'],
      message: 'Ask the server through app/hooks/api/.',
    });
  }
  if (folder === 'platform') return { patterns };
  return {
    patterns: [...patterns, { group: facilities, message: useOurs }],
    paths: [{ name: 'react-native', importNames: deviceParts, message: useOurs }],
  };
}

module.exports = defineConfig([
  { ignores: ['dist/', 'android/', 'ios/', '.cache/', '.expo/', 'test-results/'] },
  expo,
  prettier,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/no-empty-object-type': [
        'warn',
        { allowInterfaces: 'with-single-extends' },
      ],
      // The compiler finds these, and sooner.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
    },
  },
  {
    // Only code of the app must name each setting in full, for the bundler.
    files: ['**/*.ts', '**/*.js'],
    ignores: ['app/**'],
    rules: { 'expo/no-env-var-destructuring': 'off', 'expo/no-dynamic-env-var': 'off' },
  },
  ...rows.flatMap((row, level) =>
    row.map((folder) => ({
      files: [`app/${folder}/**`],
      ignores: ['**/*.test.*'],
      rules: { 'no-restricted-imports': ['error', restrictions(folder, level)] },
    }))
  ),
]);
