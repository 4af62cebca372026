/*
 * Loads the scoring into the store and sends changes to the server. `saveScoring` turns the form's
 * values into text parameters; if the request throws, `tellRefusedStats` makes an alert of the
 * answer and the result is `false`, by which the editor knows to keep the changes.
 */
import { editSettings } from '@/api/vuzazad/actions/commissioner'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings as loadLeagueSettings, purgeErrors } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeagueSettings } from '@/domain/league/selectors'
import { serverMessages } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { sectionLoad } from '@/store/sectionLoad'
import { warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { type ScoringValues, statIdOf } from './scoringForm'

/** Loads the scoring and the statistics' names. If that fails, those loaded earlier will do. */
export const loadScoring = (leagueId: string) =>
  sectionLoad(async (dispatch, getState) => {
    // Removes the errors of an earlier save.
    dispatch(purgeErrors())
    await Promise.all([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(loadLeagueSettings({ leagueId, withAuthToken: true })),
    ])
    // Has to come after the loads, because a state read before them would lack their results.
    const { gameState, leagueState } = getState()
    const scoring = getLeagueSettings({ leagueId, leagueState })?.scoring
    // Both are needed: without `stats` the rows have no names, and without the scoring an editor
    // would start with empty values.
    return Boolean(gameState.vuzazadConfig?.stats && scoring)
  })

/** Tells the user which statistics were refused, and why the server refused anything else. */
const tellRefusedStats =
  (body: unknown): AppThunk =>
  (dispatch, getState) => {
    const stats = getState().gameState.vuzazadConfig?.stats
    // "stat_15" leads to the name of statistic 15. An id that isn't a statistic's, such as
    // "league", gets no name.
    const refusals = serverMessages({ data: body }).map(({ id, message }) => ({
      message,
      name: stats?.[statIdOf(id) ?? '']?.name,
    }))
    const names = refusals.flatMap(({ name }) => name || []).join('; ')
    // Reasons for named statistics are left out, since their fields show them.
    const others = refusals.flatMap(({ message, name }) => (name ? [] : message))
    const message = ['There was a problem saving.', `Please check ${names || 'your settings'}.`]
    dispatch(warnOnce({ message: [...message, ...others].join(' ') }))
  }

/** Resolves with whether the changes were saved. */
export const saveScoring =
  (leagueId: string, changes: ScoringValues): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // A switch is sent as "1" or "0", a statistic as the text typed, which may be empty.
    const params = Object.fromEntries(
      Object.entries(changes).map(([key, value]) => [
        key,
        typeof value === 'boolean' ? String(Number(value)) : String(value),
      ]),
    )
    // Comes before the request, so refused changes are tracked too, and before `leagueId` is
    // added, so that isn't.
    for (const [linkModule, linkName] of Object.entries(params)) {
      Analytics.shared.trackAction({ linkModule, linkName, linkType: 'Form Element' })
    }
    try {
      await dispatch(editSettings({ ...params, leagueId }))
    } catch (body) {
      dispatch(tellRefusedStats(body))
      return false
    }
    dispatch(showAlert({ message: 'Rule Changes Saved', type: 'success' }))
    return true
  }
