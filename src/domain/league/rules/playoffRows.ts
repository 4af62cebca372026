/*
 * Holds the playoff row that `ruleTable.ts` spreads into `RULES`; it reads as 'one' if the league
 * has no value, and without `counts` it has an effect in every league.
 */
import { choice } from '../ruleReaders'
import type { RuleRows } from './rule'

export const PLAYOFF_ROWS = {
  playoffSegmentSize: {
    title: 'Weeks Per Playoff Matchup',
    ...choice('playoffSegmentSize', 'one'),
    group: 'scheduleSettings',
    listedAs: 'weeksPerPlayoffMatchup',
    help: {
      topic: 'PLAYOFFS',
      commissioner: [
        'Choose whether playoff matchups last one week, two weeks, or two weeks for the championship only. (Default: One Week)',
      ],
      members: [
        'How long playoff matchups last: one week, two weeks, or two weeks for the championship only. (Default: One Week)',
      ],
    },
  },
} as const satisfies RuleRows
