const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'expo.modules.webbrowser.BrowserProxyActivity';

/**
 * Opens each page of the in-app browser anew. Expo starts them all with the same intent: Android would bring the page
 * to the front that the traveller has left by the app's icon, and never open the next one.
 */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { activity: activities } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    if (activities.some(({ $ }) => $['android:name'] === name)) return manifest;
    manifest.modResults = AndroidConfig.Manifest.ensureToolsAvailable(manifest.modResults);
    activities.push({
      $: {
        'android:name': name,
        'android:launchMode': 'standard',
        'android:documentLaunchMode': 'always',
        // No return link closes a page: the list of open apps would fill with them.
        'android:maxRecents': '1',
        'android:autoRemoveFromRecents': 'true',
        'tools:replace': 'android:launchMode',
      },
    });
    return manifest;
  });
