import { deleteLeague, editSettings } from '@/api/vuzazad/actions/commissioner'
import { VuzazadRequestError } from '@/api/vuzazad/request'
import { Analytics } from '@/config/analytics/Analytics'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor } from '@/config/log/LogMonitor'
import { isLiveDraft } from '@/domain/draftTimes/draftDay'
import { attribution } from '@/platform/services/attribution'
import { showDialog } from '@/platform/views/dialog'
import { serverText, textOfError } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { leaveLeague } from '../leaveLeague'
import type { SettingKey, SettingValues } from './settingValues'

/** The two halves of one choice. */
const PLAYOFFS: readonly SettingKey[] = ['playoffSegmentSize', 'playoffWeeksAndNumTeams']

/** What is sent to the league: the settings that were changed, and what belongs to them. */
export const getEdits = (changedSettings: readonly SettingKey[], values: SettingValues) => {
  const keys = changedSettings.flatMap((key) => (PLAYOFFS.includes(key) ? PLAYOFFS : key))
  const edits: Partial<SettingValues> = Object.fromEntries(keys.map((key) => [key, values[key]]))
  const { draftTime, draftType, waiverType } = values
  const setsDraftTime = isLiveDraft(draftType) && Boolean(edits.draftDate || edits.draftTime)
  return {
    ...edits,
    ...(setsDraftTime && { draftDateAndTime: draftTime }),
    ...(edits.waiverBudget && { waiverType }),
  }
}

const trackChanges = (changedSettings: readonly SettingKey[], values: SettingValues) => {
  for (const key of changedSettings) {
    const shown = PLAYOFFS.includes(key) ? 'playoffWeeksAndNumTeams' : key
    Analytics.shared.trackAction({
      linkModule: key,
      linkName: String(values[shown]),
      linkType: 'Form Element',
    })
  }
}

const reportDraftTime = () => {
  attribution.sendEventWithPayload('Set draft time', {})
  LogMonitor.report({
    message: 'Set draft time',
    crashlyticsDomain: `${applicationId}.setdrafttime`,
  })
}

interface Changes {
  readonly changedSettings: readonly SettingKey[]
  readonly leagueId: string
  readonly values: SettingValues
}

/** Resolves with what the league has taken; nothing when it has refused. */
export const saveRules =
  ({ changedSettings, leagueId, values }: Changes): AppThunk<Promise<Partial<SettingValues>>> =>
  async (dispatch) => {
    trackChanges(changedSettings, values)
    const edits = getEdits(changedSettings, values)
    try {
      await dispatch(editSettings({ leagueId, ...edits }))
    } catch (data) {
      const message = serverText({ data }, 'Failed to save league settings.')
      showDialog({ title: 'Error', message })
      return {}
    }
    if ('draftDateAndTime' in edits) reportDraftTime()
    dispatch(showAlert({ message: 'Rule Changes Saved', type: 'success' }))
    return edits
  }

/** A refusal comes as an error with the league's own words, a broken request without any. */
const reasonOf = (error: unknown) =>
  error instanceof VuzazadRequestError
    ? serverText(error, 'Error deleting league')
    : textOfError(error)

/** Resolves with whether the league is gone; its manager is at home then. */
export const removeLeague =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(deleteLeague(leagueId))
    } catch (error) {
      dispatch(showAlert({ message: reasonOf(error), type: 'warning' }))
      return false
    }
    dispatch(leaveLeague())
    return true
  }
