/*
 * Puts together the one Expo configuration object from constants, the version in package.json and
 * environment variables, which are read when the module is evaluated. The identifier and the web
 * domain have fallbacks, while the update address, the update channel and the Google services file
 * stay undefined when they are not set. One identifier names the app on both iOS and Android, so
 * the two cannot drift apart. The plugin entries carry the splash screens and the Finnish texts
 * with which the phone asks for permissions.
 */
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/**
 * Fills the splash screen on both platforms; on Android it surrounds a logo that is only 288 wide.
 */
const BACKGROUND = '#F7F7F7';

/** These belong to whoever publishes the app; without them it builds for trying out. */
const bundleIdentifier = process.env.APP_BUNDLE_IDENTIFIER ?? 'example.kovra.rovevo';
/**
 * A bare host name, because `webcredentials:` is put in front of it below: the fallback gives
 * `webcredentials:kovra.example`.
 */
const webDomain = process.env.APP_WEB_DOMAIN ?? 'kovra.example';
/**
 * Has no fallback on purpose of the test below: a channel `beta` sends `expo-channel-name: beta`,
 * and without a channel the header is left out altogether.
 */
const updateChannel = process.env.APP_UPDATE_CHANNEL;

/**
 * A new version in package.json changes both `version` and the iOS build number, but `versionCode`
 * is a literal that has to be raised separately. The runtime version follows the Expo SDK, so
 * raising the app's version does not change which updates fit. Sound recording is turned off in
 * the camera plugin, in the image picker and in `blockedPermissions`; all three matter if it is
 * ever needed.
 */
const config: ExpoConfig = {
  name: 'Kovra Rovevo',
  slug: 'kovra-rovevo',
  version,
  scheme: 'vantrel',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: './assets/app/icon.png',
  assetBundlePatterns: ['**/*'],
  runtimeVersion: { policy: 'sdkVersion' },
  updates: {
    url: process.env.APP_UPDATE_URL,
    fallbackToCacheTimeout: 30_000,
    requestHeaders: updateChannel ? { 'expo-channel-name': updateChannel } : undefined,
  },
  ios: {
    bundleIdentifier,
    buildNumber: version,
    supportsTablet: true,
    requireFullScreen: true,
    infoPlist: {
      // The phone's own words inside the app: the menu over a text, what a screen reader says.
      CFBundleDevelopmentRegion: 'fi',
      CFBundleLocalizations: ['fi', 'sv'],
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
      ],
    },
    associatedDomains: [`webcredentials:${webDomain}`],
    config: { usesNonExemptEncryption: false },
  },
  android: {
    package: bundleIdentifier,
    versionCode: 410016005,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: [
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'CAMERA',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
    ],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive-icon-foreground.png',
      backgroundImage: './assets/app/adaptive-icon-background.png',
    },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      {
        backgroundColor: BACKGROUND,
        ios: {
          image: './assets/app/splash-kovra.png',
          resizeMode: 'cover',
          enableFullScreenImage_legacy: true,
        },
        android: { image: './assets/app/splash-logo.png', imageWidth: 288 },
      },
    ],
    [
      'expo-local-authentication',
      { faceIDPermission: 'Sovellus käyttää Face ID:tä tai Touch ID:tä kirjautumisen tallentamiseen' },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Sovellus käyttää kameraa henkilöllisyystodistuksen tallentamiseen',
        microphonePermission: false,
        recordAudioAndroid: false,
        barcodeScannerEnabled: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Sovellus käyttää kirjastoa kuvien lataamiseen',
        microphonePermission: false,
      },
    ],
    ['expo-notifications', { icon: './assets/app/notification-icon.png' }],
    'expo-secure-store',
    'expo-font',
    'expo-web-browser',
    'expo-asset',
  ],
};

export default config;
