import { deleteLeague, editSettings } from '@/api/vuzazad/actions/commissioner'
import { VuzazadRequestError } from '@/api/vuzazad/request'
import { Analytics } from '@/config/analytics/Analytics'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor } from '@/config/log/LogMonitor'
import { isLiveDraft } from '@/domain/draftTimes/draftDay'
import { rememberPlace, routesInView } from '@/navigation/rememberPlace'
import { NAVIGATORS } from '@/navigation/screens'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { attribution } from '@/platform/services/attribution'
import { serverText, textOfError } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { TRY_AGAIN, tellFailure, warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { leaveLeague } from '../leaveLeague'
import type { SettingKey, SettingValues } from './settingValues'

/** Always sent together, because the length of matchups decides which weeks are possible. */
const PLAYOFFS: readonly SettingKey[] = ['playoffSegmentSize', 'playoffWeeksAndNumTeams']

/** The changed settings, with others that the server needs along with them. */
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

/** Resolves with the saved settings, or with `{}` if they couldn't be saved. */
export const saveRules =
  ({ changedSettings, leagueId, values }: Changes): AppThunk<Promise<Partial<SettingValues>>> =>
  async (dispatch) => {
    trackChanges(changedSettings, values)
    const edits = getEdits(changedSettings, values)
    const isHere = rememberPlace()
    try {
      await dispatch(editSettings({ leagueId, ...edits }))
    } catch (data) {
      const message = serverText({ data }, 'Failed to save league settings.')
      dispatch(tellFailure({ isHere, message, subject: 'Rule Changes Failed', title: 'Error' }))
      return {}
    }
    if ('draftDateAndTime' in edits) reportDraftTime()
    dispatch(showAlert({ message: 'Rule Changes Saved', type: 'success' }))
    return edits
  }

const NOT_DELETED = 'Error deleting league'

/** The server's reason if it has refused the request, otherwise a text for the error. */
const reasonOf = (error: unknown) => {
  if (error instanceof VuzazadRequestError) return serverText(error, NOT_DELETED)
  const reason = textOfError(error)
  return reason === NETWORK_FAILURE ? `${NOT_DELETED}. ${TRY_AGAIN}` : reason
}

/** The navigators with a league's own screens. */
const OF_LEAGUE: readonly unknown[] = [NAVIGATORS.APP, NAVIGATORS.COMMISSIONER_TOOLS]

/**
 * Deletes the league and opens the home screen, unless the user has left the league meanwhile.
 * Resolves with whether the league is deleted.
 */
export const removeLeague =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isHere = rememberPlace()
    try {
      await dispatch(deleteLeague(leagueId))
    } catch (error) {
      dispatch(warnOnce({ message: reasonOf(error) }))
      return false
    }
    const isInLeague =
      getState().selectedState.leagueId === leagueId &&
      routesInView().some(({ name }) => OF_LEAGUE.includes(name))
    if (isHere() || isInLeague) dispatch(leaveLeague())
    return true
  }
