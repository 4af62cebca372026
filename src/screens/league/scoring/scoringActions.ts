import { editSettings } from '@/api/vuzazad/actions/commissioner'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings as loadLeagueSettings, purgeErrors } from '@/api/vuzazad/actions/league'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeagueSettings } from '@/domain/league/selectors'
import { serverMessages } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { type ScoringValues, statIdOf } from './scoringForm'

/** The league's scoring and the names of its statistics; what is held of an older load will do. */
export const loadScoring = (leagueId: string) =>
  sectionLoad(async (dispatch, getState) => {
    // What was wrong with an earlier save is of no interest now.
    dispatch(purgeErrors())
    await Promise.all([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(loadLeagueSettings({ leagueId, withAuthToken: true })),
    ])
    const { gameState, leagueState } = getState()
    const scoring = getLeagueSettings({ leagueId, leagueState })?.scoring
    return Boolean(gameState.vuzazadConfig?.stats && scoring)
  })

/** Names the statistics that the league has refused, and says what else it had against the save. */
const tellRefusal =
  (body: unknown): AppThunk =>
  (dispatch, getState) => {
    const stats = getState().gameState.vuzazadConfig?.stats
    const refusals = serverMessages({ data: body }).map(({ id, message }) => ({
      message,
      name: stats?.[statIdOf(id) ?? '']?.name,
    }))
    const names = refusals.flatMap(({ name }) => name || []).join('; ')
    const others = refusals.flatMap(({ message, name }) => (name ? [] : message))
    const message = ['There was a problem saving.', `Please check ${names || 'your settings'}.`]
    dispatch(showAlert({ message: [...message, ...others].join(' '), type: 'warning' }))
  }

/** Resolves with whether the league has taken the changes. */
export const saveScoring =
  (leagueId: string, changes: ScoringValues): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const params = Object.fromEntries(
      Object.entries(changes).map(([key, value]) => [
        key,
        typeof value === 'boolean' ? String(Number(value)) : String(value),
      ]),
    )
    for (const [linkModule, linkName] of Object.entries(params)) {
      Analytics.shared.trackAction({ linkModule, linkName, linkType: 'Form Element' })
    }
    try {
      await dispatch(editSettings({ ...params, leagueId }))
    } catch (body) {
      dispatch(tellRefusal(body))
      return false
    }
    dispatch(showAlert({ message: 'Rule Changes Saved', type: 'success' }))
    return true
  }
