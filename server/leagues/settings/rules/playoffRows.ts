import { playoffPlans } from './options'
import type { RuleRows } from './rule'

/** Rules about the playoffs and the points, which can change until the playoffs begin. */
export const PLAYOFF_ROWS = {
  playoffSegmentSize: {
    title: 'Weeks Per Playoff Matchup',
    initial: 'one',
    options: { one: 'One Week', two: 'Two Weeks', two_championship: 'Two-Week Championship' },
    editable: 'beforePlayoffs',
    group: 'scheduleSettings',
  },
  playoffWeeksAndNumTeams: { title: 'Playoffs', editable: 'beforePlayoffs' },
  // The options of the rule above, for each `playoffSegmentSize`.
  playoffs: {
    title: 'Playoffs',
    options: playoffPlans('15-16-4', '16-17-4', '15-17-6', '15-17-8'),
    suggested: '16-17-4',
  },
  playoffsTwo: { title: 'Playoffs', options: playoffPlans('14-17-4'), suggested: '' },
  playoffsTwoChampionship: { title: 'Playoffs', options: playoffPlans('15-17-4'), suggested: '' },

  fractionalPts: { title: 'Fractional Points', editable: 'beforePlayoffs' },
  negativePts: { title: 'Negative Points', editable: 'beforePlayoffs' },
} as const satisfies RuleRows
