import { crashSdk } from '@/platform/services/crashSdk'
import { eventSdk } from '@/platform/services/eventSdk'
import { eventName } from './eventName'

export const logMonitorEventTypes = {
  REPORT: 'report',
  NON_FATAL_ERROR: 'non_fatal_error',
} as const

interface Report {
  readonly message?: string | { readonly crashlyticsMessage: string } | undefined
  /** Application id and area, often with the outcome, joined by dots. */
  readonly crashlyticsDomain?: string | undefined
  readonly eventType?: (typeof logMonitorEventTypes)[keyof typeof logMonitorEventTypes] | undefined
  readonly error?: unknown
}

interface Breadcrumb {
  readonly message: string
  readonly domain?: string | undefined
}

/**
 * Sends log lines and errors to the crash service, and each line to the event service, too. They
 * wait on the device until the user's consent is known, and are dropped without it.
 */
export const LogMonitor = {
  report({ crashlyticsDomain, error, eventType, message }: Report): void {
    const text = typeof message === 'string' ? message : message?.crashlyticsMessage
    if (text) LogMonitor.logCrashlytics({ message: text, domain: crashlyticsDomain })
    const failure = error ?? (typeof message === 'string' ? message : undefined)
    if (failure && eventType === logMonitorEventTypes.NON_FATAL_ERROR) {
      LogMonitor.recordNonFatalError(failure)
    }
  },

  recordNonFatalError(error: unknown, { domain }: { readonly domain?: string } = {}): void {
    crashSdk.setAttribute('organization', 'qor')
    crashSdk.setAttribute('crash_reason', 'non-fatal crash')
    if (domain) crashSdk.setAttribute('domain', domain)
    const failure = error instanceof Error ? error : new Error(String(error))
    crashSdk.recordError(failure, failure.message)
  },

  logCrashlytics({ domain, message }: Breadcrumb): void {
    if (domain) crashSdk.setAttribute('domain', domain)
    crashSdk.log(message)
    eventSdk.logEvent(eventName(message), { domain: domain ?? '' })
  },
}
