import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'

// What the crash service hears of the ways into leagues.

export const reportSuccess = (message: string, domain: string) =>
  LogMonitor.report({ message, crashlyticsDomain: `${applicationId}.${domain}` })

export const reportFailure = (message: string, domain: string) =>
  LogMonitor.report({
    message,
    crashlyticsDomain: `${applicationId}.${domain}`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
  })
