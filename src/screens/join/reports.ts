/*
 * Sends successes and failures to the log monitor under a domain prefixed with the application's
 * id, so 'join' becomes `<applicationId>.join`.
 */
import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'

// Reports to the crash service about joining and creating leagues.

export const reportSuccess = (message: string, domain: string) =>
  LogMonitor.report({ message, crashlyticsDomain: `${applicationId}.${domain}` })

/**
 * Marked as non-fatal: the app goes on running afterwards.
 */
export const reportFailure = (message: string, domain: string) =>
  LogMonitor.report({
    message,
    crashlyticsDomain: `${applicationId}.${domain}`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
  })
