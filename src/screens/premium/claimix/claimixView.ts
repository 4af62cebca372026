import { getLeagueSettings } from '@/domain/league/selectors'
import { getLeagueSettingsEndWeek, getLeagueSettingsStartWeek } from '@/domain/league/weekSelectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader('leagueState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

const shapeView = (id: SelectedId, { leagueState, teamRosterState }: Slices) => {
  const inLeague = { leagueId: id.leagueId, leagueState }
  return {
    /** Grows with everybody who is added or dropped. */
    changeCount: teamRosterState.changes?.length ?? 0,
    id,
    positionIds: getLeagueSettings(inLeague)?.positionIds ?? [],
    weeks: {
      endWeek: getLeagueSettingsEndWeek(inLeague),
      startWeek: getLeagueSettingsStartWeek(inLeague),
      week: id.week,
    },
  }
}

export type ClaimixView = ReturnType<typeof shapeView>

/** The team that is advised, and what its league can be asked for. */
export const createClaimixView = () => {
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
