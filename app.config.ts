import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Orv',
  slug: 'orv',
  version: '1.66',
  scheme: 'orv',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'org.example.orv',
    googleServicesFile: './GoogleService-Info.plist',
    infoPlist: { LSApplicationQueriesSchemes: ['tel', 'mailto', 'sms'] },
  },
  android: {
    package: 'org.example.orv',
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
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
};

export default config;
