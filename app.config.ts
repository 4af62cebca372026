import type { ExpoConfig } from 'expo/config'

// Build settings of backends and services, such as EXPO_PUBLIC_LEAGUE_ORIGIN. Expo adds the
// project's folder on this machine, which doesn't belong in a build.
const { EXPO_PUBLIC_PROJECT_ROOT: _, ...environment } = process.env
const settings = Object.fromEntries(
  Object.entries(environment).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
)

// The local league's address. The app reads the same setting (src/platform/network/server.ts).
const league = new URL(process.env.EXPO_PUBLIC_LEAGUE_ORIGIN || 'http://10.0.2.2:4100')

// Paths of the league's links that open in the app (src/app/deepLinks/vuzazadDeepLinks.ts).
const LINKS = [
  '/draftcenter/mockdrafts',
  '/griffon',
  '/league/.*/discussions',
  '/league/.*/manage',
  '/league/.*/settings',
  '/leagues/.*',
  '/registration/privateleague.*',
  '/velora',
  '/velora/.*',
  '/watch',
  '/web',
]

const CERULEAN = '#00AACC'
const MIDNIGHT = '#011A36'

const config: ExpoConfig = {
  name: 'QOR Razedod',
  slug: 'qor-razedod',
  version: '1.0.0',
  scheme: 'qorff',
  platforms: ['android', 'web'],
  // Phones are locked to portrait and tablets to landscape when the app starts.
  orientation: 'default',
  userInterfaceStyle: 'light',
  extra: { settings },
  icon: './assets/brand/icon.png',
  web: {
    bundler: 'metro',
    output: 'single',
    favicon: './assets/brand/favicon.png',
    name: 'QOR Razedod',
    description: 'Manage your team of real QOR players, all season long.',
    themeColor: CERULEAN,
  },
  android: {
    package: 'app.qor.razedod',
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-icon.png',
      monochromeImage: './assets/brand/adaptive-icon-monochrome.png',
      backgroundColor: MIDNIGHT,
    },
    // The app's data contains sign-in tokens.
    allowBackup: false,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: LINKS.map((pathPattern) => ({
          scheme: league.protocol.slice(0, -1),
          host: league.hostname,
          pathPattern,
        })),
      },
    ],
    permissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'com.google.android.gms.permission.AD_ID',
    ],
    // Permissions that libraries request but the app doesn't need: the calendar app saves events
    // itself, and photos have no sound. WRITE_EXTERNAL_STORAGE stays, since the camera needs it up
    // to Android 9.
    blockedPermissions: [
      'android.permission.READ_CALENDAR',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CALENDAR',
    ],
  },
  plugins: [
    [
      'expo-splash-screen',
      { backgroundColor: MIDNIGHT, image: './assets/brand/splash.png', imageWidth: 240 },
    ],
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: league.protocol === 'http:',
          // Without these queries Android hides mail and phone apps, and links to them don't open.
          manifestQueries: {
            intent: ['mailto', 'tel'].map((scheme) => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
    ['expo-secure-store', { configureAndroidBackup: false }],
    // Videos can play on in the background, with sound only or in a small window.
    ['expo-video', { supportsBackgroundPlayback: true, supportsPictureInPicture: true }],
    './scripts/prebuild/withBuildSettings.ts',
    './scripts/prebuild/withFonts.ts',
    './scripts/prebuild/withFreshLinks.ts',
    './scripts/prebuild/withOptionalHardware.ts',
    './scripts/prebuild/withOwnKey.ts',
    './scripts/prebuild/withRestingSensor.ts',
  ],
}

export default config
