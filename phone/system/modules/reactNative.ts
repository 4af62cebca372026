/*
 * Builds the table that findModule searches by name, after merging it with the library modules.
 * Most entries are fixed answers made by small helpers, so the app sees the same phone on each
 * run. The entries with behaviour of their own lead elsewhere: idle callbacks go through the
 * shared timers, and animations, the DOM and web sockets come from neighbouring modules.
 */
import { reportException } from '../faults'
import { timerFunctions } from '../timers'
import { SCREEN } from '../views/layout'
import { animations } from './animations'
import { dom } from './dom'
import { constants, EVENTS, type Members, promises, silent, tells } from './members'
import { webSocket } from './webSocket'

/**
 * Built from the SCREEN that the layout uses, so the 360 by 800 the app reads here matches the
 * frames its views get. With scale 2 that stands for 720 by 1600 pixels.
 */
const dimensions = { ...SCREEN, fontScale: 1, scale: 2 }

/** The simulated phone's replacements for the native modules of React Native itself. */
export const REACT_NATIVE: Readonly<Record<string, Members>> = {
  AccessibilityInfo: {
    ...silent('announceForAccessibility', 'setAccessibilityFocus'),
    ...tells(
      false,
      'isAccessibilityServiceEnabled',
      'isGrayscaleEnabled',
      'isHighTextContrastEnabled',
      'isInvertColorsEnabled',
      'isReduceMotionEnabled',
      'isTouchExplorationEnabled',
    ),
  },
  AppState: {
    ...EVENTS,
    ...constants({ initialAppState: 'active' }),
    ...tells({ app_state: 'active' }, 'getCurrentAppState'),
  },
  Appearance: { ...EVENTS, ...silent('setColorScheme'), getColorScheme: () => 'light' },
  DeviceEventManager: silent('invokeDefaultBackPressHandler'),
  DeviceInfo: constants({
    Dimensions: { screen: dimensions, window: dimensions },
    isEdgeToEdge: true,
  }),
  DialogManagerAndroid: {},
  ExceptionsManager: { reportException },
  FrameRateLogger: silent('beginScroll', 'endScroll', 'setContext', 'setGlobalOptions'),
  I18nManager: constants({
    doLeftAndRightSwapInRTL: true,
    isRTL: false,
    localeIdentifier: 'en_US',
  }),
  ImageLoader: {
    ...silent('abortRequest'),
    ...promises({ getSize: { height: 100, width: 100 }, prefetchImage: true, queryCache: {} }),
  },
  IntentAndroid: promises({
    canOpenURL: true,
    getInitialURL: null,
    openSettings: null,
    openURL: true,
  }),
  KeyboardObserver: EVENTS,
  ModalManager: EVENTS,
  NativeAnimatedModule: animations,
  NativeDOMCxx: dom,
  NativeIdleCallbacksCxx: {
    cancelIdleCallback: timerFunctions.clearTimeout,
    // Runs as a timer with the shortest delay, 1 ms, and returns its id, which is why clearTimeout
    // can cancel it. The time remaining stays 50 however long the callback works, so a loop that
    // checks it goes on until its work is done.
    requestIdleCallback: (run: (deadline: object) => void) =>
      timerFunctions.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 50 })),
  },
  NativeMicrotasksCxx: {
    queueMicrotask: (run: () => void) => {
      // Runs after the current code but before the next task. The braces drop the promise, so the
      // caller gets nothing back.
      Promise.resolve().then(run)
    },
  },
  // Undefined leaves each flag at React Native's default.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
  Networking: EVENTS,
  PermissionsAndroid: promises({ checkPermission: true, requestPermission: 'granted' }),
  PlatformConstants: constants({
    Brand: 'google',
    Manufacturer: 'Google',
    Model: 'Pixel',
    Release: '16',
    Version: 36,
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    uiMode: 'normal',
  }),
  ShareModule: promises({ share: { action: 'sharedAction' } }),
  SoundManager: silent('playTouchSound'),
  SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
  StatusBarManager: {
    ...constants({ DEFAULT_BACKGROUND_COLOR: 0, HEIGHT: 24 }),
    ...silent('setColor', 'setHidden', 'setStyle', 'setTranslucent'),
  },
  WebSocketModule: webSocket,
}
