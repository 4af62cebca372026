import { getLeagueSettings } from '@/domain/league/selectors'
import { getLeagueSettingsEndWeek, getLeagueSettingsStartWeek } from '@/domain/league/weekSelectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'

type Slices = Pick<RootState, 'leagueState' | 'teamRosterState'>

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
  return (state: RootState) => {
    const { leagueState, teamRosterState } = state
    return update(getSelectedId(state), { leagueState, teamRosterState })
  }
}
