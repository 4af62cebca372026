/*
 * Provides Expo's native modules with fixed answers, or with the simulated parts from neighbouring
 * files. A module is made when it is first looked up: its members are copied onto a new
 * `NativeModule`, wrapped to record look-ups of members that it lacks, and kept in `made`.
 */
import { league } from '../settings'
import { expoAudio } from './audio'
import { NativeModule, SharedObject } from './expoCore'
import { expoFetch } from './fetch'
import { type Members, promises, silent } from './members'
import { recordingMissing } from './missing'
import { secureStore } from './storage'
import { expoVideo } from './video'

/**
 * An empty entry still counts as a present module: its look-up succeeds, and members that the app
 * then misses are recorded.
 */
const MODULES: Readonly<Record<string, Members>> = {
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExpoAudio: expoAudio,
  ExpoCalendar: {},
  ExpoClipboard: promises({ setStringAsync: true }),
  ExpoDevice: {
    ...promises({ hasPlatformFeatureAsync: false }),
    brand: 'google',
    manufacturer: 'Google',
    modelName: 'Pixel',
    osVersion: '16',
  },
  ExpoFetchModule: expoFetch,
  ExpoImageManipulator: { Context: SharedObject, Image: SharedObject },
  ExpoKeepAwake: promises({ activate: true, deactivate: true }),
  ExpoLocalization: { getLocales: () => [{ languageCode: 'en', languageTag: 'en-US' }] },
  ExpoLocation: promises({
    getCurrentPositionAsync: { coords: { latitude: 40.7, longitude: -74 } },
    getForegroundPermissionsAsync: { canAskAgain: true, granted: true, status: 'granted' },
    hasServicesEnabledAsync: true,
  }),
  ExpoNavigationBar: silent('setHidden', 'setStyle'),
  ExpoScreenOrientation: promises({ lockAsync: null }),
  ExpoSecureStore: secureStore,
  ExpoSplashScreen: { ...promises({ preventAutoHideAsync: true }), ...silent('hide') },
  ExpoTrackingTransparency: { getAdvertisingId: () => 'played' },
  ExpoVideo: expoVideo,
  ExponentConstants: {
    manifest: JSON.stringify({ extra: { settings: { EXPO_PUBLIC_LEAGUE_ORIGIN: league } } }),
  },
  ExponentImagePicker: {},
  FileSystem: {
    FileSystemDirectory: SharedObject,
    FileSystemDownloadTask: SharedObject,
    FileSystemFile: SharedObject,
    FileSystemUploadTask: SharedObject,
    FileSystemWatcher: SharedObject,
    totalDiskSpace: 128e9,
  },
}

/**
 * Later look-ups must return the same object, or listeners added through one would be unknown to
 * another.
 */
const made = new Map<string, object>()

/**
 * Returns undefined for a name that isn't in `MODULES`, since nothing is ever put in `made` for
 * it.
 */
export const findExpoModule = (name: string) => {
  const members = MODULES[name]
  if (members && !made.has(name)) {
    // Copying onto a real `NativeModule` keeps its inherited methods, which `recordingMissing`
    // finds with `in` and so doesn't report.
    made.set(name, recordingMissing(name, Object.assign(new NativeModule(), members)))
  }
  return made.get(name)
}
