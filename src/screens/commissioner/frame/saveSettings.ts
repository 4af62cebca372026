import { editSettingsV3 } from '@/api/vuzazad/actions/commissioner'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import { showDialog } from '@/platform/views/dialog'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { doesExist } from '@/util/values'
import { type Reason, reasonsOf, textOfReasons } from './refusal'

/** Group → setting → its new value, as the league takes them. */
export type LeagueSettingsV3 = Readonly<
  Partial<
    Record<
      | 'basicSettings'
      | 'draftSettings'
      | 'rosterSettings'
      | 'scheduleSettings'
      | 'scoringSettings'
      | 'tradeSettings',
      object
    >
  >
>

export const trackField = (field: string, value: unknown) =>
  Analytics.shared.trackAction({
    linkModule: field,
    linkName: String(value),
    linkType: 'Form Element',
  })

export const trackChanges = (changes: object, untracked: readonly PropertyKey[] = []) => {
  for (const [field, value] of Object.entries(changes)) {
    if (doesExist(value) && !untracked.includes(field)) trackField(field, value)
  }
}

/** Shows every screen the league as it is now. */
export const reloadLeague =
  (leagueId: string): AppThunk =>
  (dispatch) => {
    dispatch(getLeagueStandings({ bustCache: true, leagueId }, 'quietly'))
  }

interface Edit {
  readonly attributes: LeagueSettingsV3
  readonly leagueId: string
  /** Which reasons of a refusal the dialog tells; all of them, unless the form shows some itself. */
  readonly isTold?: ((reason: Reason) => boolean) | undefined
}

/** Resolves with what the league has against the change, once told; with null when it is saved. */
export const saveSettings =
  ({ attributes, isTold = () => true, leagueId }: Edit): AppThunk<Promise<Reason[] | null>> =>
  async (dispatch) => {
    try {
      await dispatch(editSettingsV3({ attributes, leagueId }))
    } catch (refusal) {
      const reasons = reasonsOf(refusal)
      const message = textOfReasons(reasons.filter(isTold), 'Failed to save league settings.')
      showDialog({ title: 'Error', message })
      return reasons
    }
    dispatch(reloadLeague(leagueId))
    dispatch(showAlert({ message: 'League settings updated', type: 'success' }))
    return null
  }
