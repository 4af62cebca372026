/*
 * Describes an upright phone that is online over Wi-Fi, at half volume. The helpers decide how a
 * fixed value reaches the app: `tells` through a callback in a queued task, `promises` through a
 * promise, and `constants` through `getConstants`. Methods made by `silent` return undefined, and
 * the empty entries are modules without members.
 */
import { SAFE_AREA } from '../views/ownEvents'
import { constants, EVENTS, type Members, promises, silent, tells } from './members'
import { asyncStorage } from './storage'

/**
 * `getCurrentState` resolves with this same object at each call.
 */
const online = {
  details: { isConnectionExpensive: false },
  isConnected: true,
  isInternetReachable: true,
  isWifiEnabled: true,
  type: 'wifi',
}

/** Native modules of packages other than React Native and Expo. */
export const LIBRARIES: Readonly<Record<string, Members>> = {
  Orientation: {
    ...EVENTS,
    ...tells('PORTRAIT', 'getDeviceOrientation', 'getOrientation'),
    ...tells(true, 'getAutoRotateState'),
    initialOrientation: 'PORTRAIT',
  },
  RNCAsyncStorage: asyncStorage,
  RNCDatePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCNetInfo: { ...EVENTS, ...silent('configure'), ...promises({ getCurrentState: online }) },
  RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
  RNCTimePicker: {},
  RNCWebViewModule: silent('shouldStartLoadWithLockIdentifier'),
  // Swipes aren't simulated.
  RNGestureHandlerModule: {
    ...silent(
      'attachGestureHandler',
      'createGestureHandler',
      'dropGestureHandler',
      'flushOperations',
      'handleClearJSResponder',
      'handleSetJSResponder',
      'updateGestureHandler',
    ),
    // Written out because it has to return a value, which `silent` methods don't.
    install: () => true,
  },
  RNSModule: {},
  RNSVGRenderableModule: {},
  RNSVGSvgViewModule: {},
  VolumeManager: { ...EVENTS, ...promises({ getVolume: { volume: 0.5 } }) },
  VolumeManagerSilentListener: EVENTS,
}
