import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal'

installExpoGlobalPolyfill()

/** Expo's base classes, in the JavaScript version that browsers use. */
export const { NativeModule, SharedObject } = globalThis.expo
