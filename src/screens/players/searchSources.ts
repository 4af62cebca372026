import { getTeam } from '@/domain/league/selectors'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getClaimedPlayerIds } from '@/domain/waiver/selectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

type Slices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState' | 'waiverState'
>

/** What the search reads: the very same record until some of it changes. */
export const createSearchSources = () => {
  let changes = 0
  const update = memoize((id: SelectedId, slices: Slices) => {
    changes += 1
    return {
      ...withLeagueOf(id, slices),
      claimedIds: getClaimedPlayerIds({ ...id, ...slices }),
      /** Tells the table, which compares texts, when to look at its rows again. */
      version: String(changes),
    }
  })
  return (state: RootState) => {
    const { gameState, leagueState, playerState, playerStatsState, qorState, waiverState } = state
    const players = { playerState, playerStatsState, qorState, waiverState }
    return update(getSelectedId(state), { ...players, gameState, leagueState })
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
