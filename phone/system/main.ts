// Simulates Android for the app, with the native modules that React Native, Expo and other packages
// use. It runs before the app's script, in the same engine; `phone/support/Phone.ts` controls it.
import type { PhoneMethods } from '../messages'
import { emitDeviceEvent, registerCallableModule, startApp } from './app'
import { watchPromises } from './faults'
import { installIntl } from './intl'
import { tell } from './line'
import { findExpoModule } from './modules/expo'
import { answerRequest } from './modules/fetch'
import { findModule } from './modules/modules'
import { timerFunctions, wake } from './timers'
import { runtimeScheduler } from './turns'
import { act, describeScreen } from './user'
import { viewManager } from './views/viewManager'

/**
 * Both performance clocks count milliseconds from here, so their times can be compared.
 */
const started = Date.now()
const now = () => Date.now() - started

/**
 * This object becomes the global `phone`. `Engine.call` writes lines such as `void phone.wake()`
 * to the engine's console, so these names have to stay reachable there.
 */
const methods: PhoneMethods = {
  act,
  answerRequest,
  emitDeviceEvent,
  // The answer carries the question's number, by which the test's process finds the promise to
  // resolve.
  describe: (question) => tell('answer', question, describeScreen()),
  startApp,
  wake,
}

// React Native looks for these globals while it loads, so they have to be in place before the
// app's script runs.
Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  RN$registerCallableModule: registerCallableModule,
  __nativeComponentRegistry__hasComponent: () => false,
  nativeFabricUIManager: viewManager,
  nativeLoggingHook: () => undefined,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
  nativePerformanceNow: now,
  nativeRuntimeScheduler: runtimeScheduler,
  performance: { now },
  phone: methods,
  ...timerFunctions,
})

// `globalThis.expo` exists by now, because importing `./modules/expo` loads `expoCore`, which
// installs it.
Object.assign(globalThis.expo, {
  getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
  modules: new Proxy({}, { get: (_, name) => findExpoModule(String(name)) }),
})

installIntl()
watchPromises()
