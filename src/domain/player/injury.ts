/*
 * Turns the backend's injury status into a badge with a short label, a title and a severity. Both
 * exported functions look the status up in `BADGES` by its exact text, so case and punctuation
 * matter. `mapInjuryStatus` reports a status that it doesn't know, while
 * `isNonPlayingInjuryStatus` just answers false.
 */
import { applicationId } from '@/config/environment/constants'
import { LogMonitor, logMonitorEventTypes } from '@/config/log/LogMonitor'

interface InjuryBadge {
  readonly abbr: string
  readonly title: string
  /**
   * Also decides `isNonPlayingInjuryStatus`, so changing a status's severity affects more than its
   * badge.
   */
  readonly severity: 'CAUTION' | 'DANGER' | 'GOOD'
}

const caution = (abbr: string, title: string): InjuryBadge => ({ abbr, title, severity: 'CAUTION' })
const danger = (abbr: string, title: string): InjuryBadge => ({ abbr, title, severity: 'DANGER' })

/** Status from the backend → badge. */
const BADGES = new Map([
  ['Did Not Participate In Practice', caution('DNP', 'DID NOT PRACTICE')],
  ['Doubtful', caution('D', 'DOUBTFUL')],
  ['Full Participation in Practice', caution('FP', 'FULL PRACTICE')],
  ['Limited Participation in Practice', caution('LP', 'LIMITED PRACTICE')],
  ['Probable', caution('P', 'PROBABLE')],
  ['Probably', caution('P', 'PROBABLE')],
  ['Questionable', caution('Q', 'QUESTIONABLE')],
  ['Exempt', danger('EXE', 'EXEMPT')],
  ['Inactive', danger('IA', 'INACTIVE')],
  ['Injured Reserve', danger('IR', 'INJURED RESERVE')],
  ['Non Football Injury - Active', danger('NFI-A', 'NON FOOTBALL INJURY - ACTIVE')],
  ['Non Football Injury - Reserve', danger('NFI-R', 'NON FOOTBALL INJURY - RESERVE')],
  ['Non Football Related Injured Reserve', danger('IR', 'INJURED RESERVE')],
  ['Not With Team', danger('NWT', 'NOT WITH TEAM')],
  ['Out', danger('O', 'OUT')],
  ['Out (Definitely Will Not Play)', danger('O', 'OUT')],
  ['Physically Unable to Perform', danger('PUP', 'PHYSICALLY UNABLE TO PERFORM')],
  ['Reserve - Covid-19', danger('COV', 'RESERVE - COVID-19')],
  ['Reserve - Opt-Out', danger('OPT', 'RESERVE - OPT-OUT')],
  ['Suspended', danger('SUS', 'SUSPENDED')],
  ['Unsigned', danger('U', 'UNSIGNED')],
])

/** The badge for an injury. Healthy players have the status "". */
export const mapInjuryStatus = (status: string): InjuryBadge | undefined => {
  const badge = BADGES.get(status)
  // Reported so that we notice new statuses of the backend.
  if (!badge && status !== '') {
    LogMonitor.report({
      message: `map injury | failure | ${status}`,
      crashlyticsDomain: `${applicationId}.injuryStatus.failure`,
      eventType: logMonitorEventTypes.NON_FATAL_ERROR,
    })
  }
  // Still undefined for an unknown status after the report, so callers must cope without a badge.
  return badge
}

/** Whether the player can't play until the status changes. "Out" only concerns one game. */
export const isNonPlayingInjuryStatus = (status: string | null | undefined): boolean => {
  // Null and undefined are looked up as "", which has no entry, so the answer is false.
  const badge = BADGES.get(status ?? '')
  // Compares the title because two statuses share it: "Out" and "Out (Definitely Will Not Play)"
  // both give false, while "Injured Reserve" gives true. Rewording that title in `BADGES` would
  // change the answer for both.
  return badge?.severity === 'DANGER' && badge.title !== 'OUT'
}
