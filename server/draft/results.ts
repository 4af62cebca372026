import { handOutPlayers, putRestOnWaivers } from '../leagues/drafts/draft'
import type { Scorebook } from '../leagues/scorebook'
import type { League } from '../leagues/types'
import type { Season } from '../season/types'
import type { Picks } from './picks'

/**
 * A finished draft fills the league's rosters. They are emptied again if its last pick is undone.
 */
export const createResults = (season: Season, scorebook: Scorebook, league: League) => {
  /** Team id → its rosters right after the draft. Any later change replaces a week's roster. */
  const handedOut = new Map<string, Readonly<Record<number, object>>>()

  return {
    finish: (picks: Picks, at: number) => {
      const inOrder = [...picks].sort((one, other) => one.number - other.number)
      const drafted = inOrder.map(({ pickedTeamId: teamId, playerId }) => ({ playerId, teamId }))
      handOutPlayers(league, season, scorebook, drafted)
      putRestOnWaivers(league, season, at)
      for (const { id, rosters } of league.teams) handedOut.set(id, { ...rosters })
    },
    /** Returns false, and changes nothing, if a roster has changed since the draft. */
    reopen: () => {
      const isUntouched = league.teams.every(({ id, rosters }) =>
        Object.entries(rosters).every(
          ([week, roster]) => handedOut.get(id)?.[Number(week)] === roster,
        ),
      )
      if (!isUntouched) return false
      for (const team of league.teams) team.rosters = {}
      for (const playerId of Object.keys(league.waivers)) delete league.waivers[playerId]
      league.draftedPlayerIds = []
      league.isDrafted = false
      return true
    },
  }
}
