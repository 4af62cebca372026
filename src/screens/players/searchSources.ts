import { getTeam } from '@/domain/league/selectors'
import { withLeagueOf } from '@/domain/player/playerSources'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getClaimedPlayerIds } from '@/domain/waiver/selectors'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

const slicesOf = sliceReader(...FIGURES, 'waiverState')

/** The data for the search. It stays the same object until some of it changes. */
export const createSearchSources = () => {
  let changes = 0
  const update = memoize((id: SelectedId, slices: ReturnType<typeof slicesOf>) => {
    changes += 1
    return {
      ...withLeagueOf(id, slices),
      claimedIds: getClaimedPlayerIds({ ...id, ...slices }),
      /** Changes with the data, so that the table checks its rows again. */
      version: String(changes),
    }
  })
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}

export type SearchSources = ReturnType<ReturnType<typeof createSearchSources>>

/** The league's teams, the user's own first. */
export const getTeams = memoize((league: SearchSources['league'], ownTeamId: string) => {
  const own = getTeam({ league, teamId: ownTeamId })
  // Before the draft, some teams have no manager yet.
  const others = Object.values(league?.teams ?? {}).filter(
    ({ id, managerUserId }) => managerUserId && id !== ownTeamId,
  )
  return own ? [own, ...others] : others
}, Object.is)
