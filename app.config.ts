import type { ExpoConfig } from 'expo/config';
import permissionTexts from './plugins/permissionTexts.json';
import palette from './src/platform/palette.json';
import release from './src/platform/release.json';

const createFont = (file: string, weight: number) => ({
  path: `./node_modules/@expo-google-fonts/roboto/${file}.ttf`,
  weight,
});
const regular = createFont('400Regular/Roboto_400Regular', 400);
const bold = createFont('700Bold/Roboto_700Bold', 700);

const notificationLook = {
  notificationIcon: './assets/notification-icon.xml',
  notificationColor: palette.accentShades[0],
};

/** For Apple: what reaches the operator under the traveller's account. None of it serves advertising. */
const describeData = (purposes: string[], types: string[]) =>
  types.map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  }));

const collectedData = [
  ...describeData(
    ['AppFunctionality'],
    ['Name', 'EmailAddress', 'PhoneNumber', 'PaymentInfo', 'PurchaseHistory', 'PreciseLocation', 'DeviceID'],
  ),
  ...describeData(['AppFunctionality'], ['PhotosorVideos', 'CustomerSupport', 'OtherUserContent']),
  // With error reports, which tell what the app read and stored before.
  ...describeData(['AppFunctionality'], ['CrashData', 'OtherDiagnosticData', 'SearchHistory']),
  ...describeData(['AppFunctionality', 'Analytics'], ['UserID']),
  ...describeData(['Analytics'], ['ProductInteraction']),
];

const config: ExpoConfig = {
  name: 'Orv',
  slug: 'orv',
  version: release.version,
  scheme: 'orv',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  // Why iOS asks for a permission. Microphone and photos belong to the support chat.
  locales: permissionTexts,
  ios: {
    bundleIdentifier: 'no.kelvora.store',
    googleServicesFile: './GoogleService-Info.plist',
    // It only encrypts what it sends and proves who sent it, which Apple leaves free.
    config: { usesNonExemptEncryption: false },
    entitlements: {
      // The home-screen widgets read the traveller's favourites from it.
      'com.apple.security.application-groups': ['group.no.kelvora'],
      // Push notifications. Xcode makes it "production" for the store.
      'aps-environment': 'development',
    },
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'sms', 'itms-apps'],
      ...permissionTexts.en.ios,
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyTrackingDomains: [],
      NSPrivacyCollectedDataTypes: collectedData,
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          // The app's own settings, and those it shares with its widgets.
          NSPrivacyAccessedAPITypeReasons: ['CA92.1', '1C8F.1'],
        },
      ],
    },
  },
  android: {
    package: 'no.kelvora.store',
    googleServicesFile: './google-services.json',
    // A copy on another phone would bring this phone's user along, and delete it there as left over.
    allowBackup: false,
    // Expo's template and some packages ask for them, and the app needs none.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'com.google.android.gms.permission.AD_ID',
    ],
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon-monochrome.png',
      backgroundColor: palette.accentShades[0],
    },
  },
  updates: { enabled: false },
  web: { bundler: 'metro', output: 'single', lang: 'nb', favicon: './assets/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Installing the pods fails when Firebase's Swift packages meet static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    // Without what reads the advertising id. On Android firebase.json keeps it out of analytics.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    '@react-native-firebase/auth',
    ['@react-native-firebase/messaging', { android: notificationLook }],
    ['./plugins/withNotificationLook.js', notificationLook],
    './plugins/withFreshBrowserPages.js',
    '@rnmapbox/maps',
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        backgroundColor: '#e1e8eb',
        dark: { image: './assets/splash-dark.png', backgroundColor: '#0b0d0f' },
      },
    ],
    // It keeps the texts of the permissions above. Nothing here records sound.
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-location', { locationAlwaysPermission: false, locationAlwaysAndWhenInUsePermission: false }],
    'expo-localization',
    [
      'expo-font',
      {
        android: {
          fonts: [
            { fontFamily: 'Roboto-Regular', fontDefinitions: [regular, bold] },
            { fontFamily: 'Roboto-Bold', fontDefinitions: [bold] },
          ],
        },
      },
    ],
    './plugins/withSingleRequests.js',
    ['./plugins/withErrorReporting.js', { apiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY }],
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static' },
        // Android tells only of these whether there is an app that opens them.
        android: {
          manifestQueries: {
            intent: ['tel', 'market'].map((scheme) => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
  ],
};

export default config;
