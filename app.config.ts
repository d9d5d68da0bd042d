import type { ExpoConfig } from 'expo/config';

const createFont = (fontFamily: string, file: string, weight: number) => ({
  fontFamily,
  fontDefinitions: [{ path: `./node_modules/@expo-google-fonts/roboto/${file}.ttf`, weight }],
});

const config: ExpoConfig = {
  name: 'Orv',
  slug: 'orv',
  version: '1.66', // As in src/platform/appVersion.ts.
  scheme: 'orv',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'no.kelvora.store',
    googleServicesFile: './GoogleService-Info.plist',
    // The home-screen widgets read the traveller's favourites from it.
    entitlements: { 'com.apple.security.application-groups': ['group.no.kelvora'] },
    infoPlist: { LSApplicationQueriesSchemes: ['tel', 'mailto', 'sms', 'itms-apps'] },
  },
  android: {
    package: 'no.kelvora.store',
    googleServicesFile: './google-services.json',
    // Expo's template asks for them, and the app needs none.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon-monochrome.png',
      backgroundColor: '#006a80',
    },
  },
  updates: { enabled: false },
  web: { bundler: 'metro', output: 'single', lang: 'nb', favicon: './assets/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Installing the pods fails when Firebase's Swift packages meet static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/auth',
    '@react-native-firebase/messaging',
    '@rnmapbox/maps',
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        backgroundColor: '#e1e8eb',
        dark: { image: './assets/splash-dark.png', backgroundColor: '#0b0d0f' },
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Orv viser stopp og avganger i nærheten av deg.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-localization',
    [
      'expo-font',
      {
        android: {
          fonts: [
            createFont('Roboto-Regular', '400Regular/Roboto_400Regular', 400),
            createFont('Roboto-Bold', '700Bold/Roboto_700Bold', 700),
          ],
        },
      },
    ],
    ['./plugins/withErrorReporting.js', { apiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
};

export default config;
