/*
 * Checks that a league can't shrink below its number of playoff teams. With eight teams in the
 * playoffs, going from eight to six is refused; once the plan asks for six, the same removal
 * succeeds.
 */
import { createSeason } from '../season/season'
import { outcome } from '../testing/outcome'
import { createLeagues } from './leagues'
import { FOUNDER } from './owners'

test('a league keeps a team for each place in its playoffs', () => {
  const leagues = createLeagues(createSeason())
  const { userId } = FOUNDER
  const { id: leagueId } = leagues.createLeague({ userId, name: 'Friends', maxTeams: 8 })
  const plan = (value: string) =>
    outcome(() =>
      leagues.editSettings({
        edits: new Map([['playoffWeeksAndNumTeams', value]]),
        leagueId,
        userId,
      }),
    )
  const remove = () => outcome(() => leagues.removeTeams({ leagueId, teamIds: ['7', '8'], userId }))
  // Array elements run from left to right, so the second removal already meets the new plan.
  expect([plan('15-17-8'), remove(), plan('15-17-6'), remove()]).toEqual([
    'done',
    'teams',
    'done',
    'done',
  ])
})
