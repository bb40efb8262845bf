const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const Name = 'expo.modules.video.FullscreenPlayerActivity';
const Attribute = 'android:supportsPictureInPicture';

/**
 * Has the home button pause a video in full screen. In a small window it would play on after that was closed: only the
 * viewer's own small window tells the script of its end.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const others = application.activity.filter(({ $ }) => $['android:name'] !== Name);
    const fullScreen = { $: { 'android:name': Name, [Attribute]: 'false', 'tools:replace': Attribute } };
    application.activity = [...others, fullScreen];
    return mod;
  });
