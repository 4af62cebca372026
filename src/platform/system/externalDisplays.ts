import { requireOptionalNativeModule } from 'expo'

interface Blocker {
  register(): void
}

/** Keeps the app off external displays, in builds that have a module for it. */
export const blockExternalDisplays = (): void =>
  requireOptionalNativeModule<Blocker>('ExternalDisplayBlockerModule')?.register()
