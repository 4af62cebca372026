import { getLeagueSettings } from '@/domain/league/selectors'
import { getLeagueSettingsEndWeek, getLeagueSettingsStartWeek } from '@/domain/league/weekSelectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { isBeforeSeason } from '@/domain/trade/tradingStop'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader('leagueState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

const shapeView = (id: SelectedId, { leagueState, teamRosterState }: Slices) => {
  const inLeague = { leagueId: id.leagueId, leagueState }
  const settings = getLeagueSettings(inLeague)
  return {
    /** Number of roster changes so far. Each one makes the suggestions outdated. */
    changeCount: teamRosterState.changeCount ?? 0,
    id,
    /** Teams without players get no suggestions. */
    isBeforeDraft: isBeforeSeason(settings ?? {}),
    positionIds: settings?.positionIds ?? [],
    weeks: {
      endWeek: getLeagueSettingsEndWeek(inLeague),
      startWeek: getLeagueSettingsStartWeek(inLeague),
      week: id.week,
    },
  }
}

export type ClaimixView = ReturnType<typeof shapeView>

/** The user's team, and the positions and weeks that its league offers as filters. */
export const createClaimixView = () => {
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), slicesOf(state))
}
