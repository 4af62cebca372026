/** @jest-environment node */
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import type { TeamRosterSlot } from '@/domain/roster/types'
import { LeagueRuleError } from '../server/leagues/LeagueRuleError'
import { MAIN_USER } from '../server/leagues/owners'
import { openLeague } from './support/openLeague'
import { shownTeam } from './support/shown'

// A time when some games are over, some are live and some haven't started.
const SUNDAY = { week: 7, day: 'Sunday', time: '15:00' } as const

// Tries each pair of players directly on the league's rules, in the user's leagues that are in
// season or in the playoffs. Both kinds of mismatch count: a swap that the app offers and the
// league refuses, and one that the app leaves out although the league takes it.
test('the app offers exactly the moves that the league accepts', async () => {
  const { dispatch, getState, launch, leagues, realLeague, signIn } = await openLeague(SUNDAY)
  const { userId } = MAIN_USER
  await signIn(MAIN_USER.email)
  await launch()
  const own = leagues
    .leaguesOf(userId)
    .filter(({ phase }) => ['inseason', 'playoffs'].includes(phase))

  for (const { id: leagueId, name } of own) {
    const team = leagues.teamOf(leagueId, userId)
    const lineup = team?.rosters[SUNDAY.week]
    if (!team || !lineup) throw new Error(`No team in ${name}`)
    const id = { leagueId, teamId: team.id, week: SUNDAY.week }
    await dispatch(getTeamRoster({ ...id, season: realLeague.year }))
    const { editsFor, movesFrom, players } = shownTeam(getState(), id)

    // Makes the move on the league itself. Only a LeagueRuleError counts as a refusal, and any
    // other error ends the test.
    const isTaken = (edits: ReturnType<typeof editsFor>) => {
      const moves = Object.fromEntries(edits.map((edit) => [edit.playerId, edit.rosterSlotId]))
      try {
        leagues.movePlayers({ ...id, userId, moves })
        return true
      } catch (error) {
        if (error instanceof LeagueRuleError) return false
        throw error
      } finally {
        // Runs after a return as well, so the next pair starts from the same lineup. Putting the
        // old object back is enough only while movePlayers replaces the week's roster and doesn't
        // change it in place.
        team.rosters[SUNDAY.week] = lineup
      }
    }
    const swap = ({ slot: source }: TeamRosterSlot, { slot: target }: TeamRosterSlot) => [
      { playerId: source.playerId, rosterSlotId: target.rosterSlotId },
      { playerId: target.playerId, rosterSlotId: source.rosterSlotId },
    ]
    const describe = ({ slot }: TeamRosterSlot) =>
      `${slot.playerId || 'nobody'} in ${slot.rosterSlotId}`

    const wrong = players.flatMap((source) => {
      const offered = movesFrom(source).filter((target) => editsFor(source, target).length > 0)
      // Exchanging two places with the same rosterSlotId would change nothing, so the league's
      // answer to it wouldn't show a missing offer.
      const others = players.filter(
        (target) =>
          !offered.includes(target) && target.slot.rosterSlotId !== source.slot.rosterSlotId,
      )
      return [
        ...offered.filter((target) => !isTaken(editsFor(source, target))),
        ...others.filter((target) => isTaken(swap(source, target))),
      ].map((target) => `${describe(source)} with ${describe(target)}`)
    })
    // The name stands on both sides so that a failure shows which league the listed swaps belong
    // to.
    expect([name, ...wrong]).toEqual([name])
  }
})
