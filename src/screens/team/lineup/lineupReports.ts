/*
 * Reports the outcome of lineup changes: a success goes to both the attribution service and the
 * log monitor, a failure only to the log monitor, as a non-fatal error.
 */
import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'
import { attribution } from '@/platform/services/attribution'

export const reportLineupSet = () => {
  attribution.sendEventWithPayload('Set lineup', {})
  LogMonitor.report({
    message: 'Set lineup',
    crashlyticsDomain: `${applicationId}.setlineup.success`,
  })
}

/**
 * The keys are the only changes that `reportLineupFailure` accepts, so a new kind of change needs
 * an entry here first.
 */
const FAILURES = {
  'edit team roster': 'setlineup.failure',
  'optimize lineup': 'setlineup.optimizelineup.failure',
} as const

export const reportLineupFailure = (change: keyof typeof FAILURES) =>
  LogMonitor.report({
    message: `set lineup | ${change} | failure`,
    crashlyticsDomain: `${applicationId}.${FAILURES[change]}`,
    eventType: logMonitorEventTypes.NON_FATAL_ERROR,
  })
