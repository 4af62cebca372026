import { getTeam } from '@/domain/league/selectors'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

type Slices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState'
>

/** What the search reads: the very same record until some of it changes. */
export const createSearchSources = () => {
  let changes = 0
  const update = memoize((id: SelectedId, slices: Slices) => {
    changes += 1
    return {
      ...withLeagueOf(id, slices),
      /** Tells the table, which compares texts, when to look at its rows again. */
      version: String(changes),
    }
  })
  return (state: RootState) => {
    const { gameState, leagueState, playerState, playerStatsState, qorState } = state
    const slices = { gameState, leagueState, playerState, playerStatsState, qorState }
    return update(getSelectedId(state), slices)
  }
}

export type SearchSources = ReturnType<ReturnType<typeof createSearchSources>>

/** The league's teams, the user's own first. */
export const getTeams = memoize((league: SearchSources['league'], ownTeamId: string) => {
  const own = getTeam({ league, teamId: ownTeamId })
  // Before the draft some places are still open.
  const others = Object.values(league?.teams ?? {}).filter(
    ({ id, managerUserId }) => managerUserId && id !== ownTeamId,
  )
  return own ? [own, ...others] : others
}, Object.is)
