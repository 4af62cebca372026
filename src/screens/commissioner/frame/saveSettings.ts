import { editSettingsV3 } from '@/api/vuzazad/actions/commissioner'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import type { SettingGroup } from '@/domain/league/rules/rule'
import { rememberPlace } from '@/navigation/rememberPlace'
import { showAlert } from '@/store/flowSlice'
import { tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { doesExist } from '@/util/values'
import { type Reason, reasonsOf, textOfReasons } from './refusal'

/** Group → setting → new value, as the server expects them. */
export type LeagueSettingsV3 = Readonly<Partial<Record<SettingGroup, object>>>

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

/** Reloads the league after a change, so that all screens show it. */
export const reloadLeague =
  (leagueId: string): AppThunk =>
  (dispatch) => {
    dispatch(getLeagueStandings({ bustCache: true, leagueId }, { quietly: true }))
  }

interface Edit {
  /** Sends the change; rejects with the server's refusal. */
  readonly edit: AppThunk<Promise<unknown>>
  readonly leagueId: string
  readonly success?: string | undefined
  /** The text of the dialog after a refusal. */
  readonly toMessage?: (reasons: readonly Reason[]) => string
}

const allOf = (reasons: readonly Reason[]) =>
  textOfReasons(reasons, 'Failed to save league settings.')

/** Resolves with null if the change is saved. Otherwise tells and returns the server's reasons. */
export const saveEdit =
  ({
    edit,
    leagueId,
    success = 'League settings updated',
    toMessage = allOf,
  }: Edit): AppThunk<Promise<Reason[] | null>> =>
  async (dispatch) => {
    const isHere = rememberPlace()
    try {
      await dispatch(edit)
    } catch (refusal) {
      const reasons = reasonsOf(refusal)
      dispatch(
        tellFailure({
          isHere,
          message: toMessage(reasons),
          subject: 'League Settings Failed',
          title: 'Error',
        }),
      )
      return reasons
    }
    dispatch(reloadLeague(leagueId))
    dispatch(showAlert({ message: success, type: 'success' }))
    return null
  }

interface SettingsEdit {
  readonly attributes: LeagueSettingsV3
  /** Whether the dialog shows a reason. It shows all of them if it would show none otherwise. */
  readonly isTold?: ((reason: Reason) => boolean) | undefined
  readonly leagueId: string
}

export const saveSettings = ({ attributes, isTold = () => true, leagueId }: SettingsEdit) =>
  saveEdit({
    edit: editSettingsV3({ attributes, leagueId }),
    leagueId,
    toMessage: (reasons) => {
      const told = reasons.filter(isTold)
      return allOf(told.length > 0 ? told : reasons)
    },
  })
