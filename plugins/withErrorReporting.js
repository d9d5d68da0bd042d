const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');
const { addBefore } = require('./addBefore');

/** Starts error reporting together with the native app, which reports its own crashes too. */
module.exports = function withErrorReporting(config, { apiKey }) {
  if (!apiKey) return config;
  const withKeys = withAndroidKey(withIosKey(config, apiKey), apiKey);
  const withIosStart = withAppDelegate(withKeys, (delegate) => {
    const file = delegate.modResults;
    file.contents = addBefore(file.contents, 'internal import Expo\n', 'import Bugsnag\n');
    file.contents = addBefore(
      file.contents,
      '    let delegate = ReactNativeDelegate()\n',
      '    Bugsnag.start()\n',
    );
    return delegate;
  });
  return withMainApplication(withIosStart, (application) => {
    const file = application.modResults;
    const start = '    com.bugsnag.android.Bugsnag.start(this)\n';
    file.contents = addBefore(file.contents, '    loadReactNative(this)\n', start);
    return application;
  });
};

const withIosKey = (config, apiKey) =>
  withInfoPlist(config, (plist) => {
    plist.modResults.bugsnag = { apiKey };
    return plist;
  });

const withAndroidKey = (config, apiKey) =>
  withAndroidManifest(config, (manifest) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(manifest.modResults);
    addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return manifest;
  });
