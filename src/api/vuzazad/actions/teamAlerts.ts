import { getWantedAlerts } from '@/domain/team/selectors'
import { wantAlerts } from '@/domain/team/teamSlice'
import { perStore } from '@/store/perStore'
import { tellNotSaved } from '@/store/tellNotSaved'
import type { AppThunk } from '@/store/types'
import type { OfTeam } from '../services/endpoint'
import { editLeagueTeamAlerts } from './team'

interface AlertChange extends OfTeam {
  readonly isOn: boolean
  readonly notificationId: string
}

/** Running saves, by team. Each team has only one, because a save replaces its whole list. */
const savesOf = perStore<Promise<void>>()

/** Saves a team's alerts, and again if the user has changed them meanwhile. */
const saveWantedAlerts =
  (team: OfTeam): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const wanted = () => getWantedAlerts({ ...team, teamState: getState().teamState })
    let notificationIds: readonly string[]
    let isSaved: boolean
    do {
      notificationIds = wanted()
      isSaved = await dispatch(editLeagueTeamAlerts({ ...team, notificationIds }))
    } while (isSaved && wanted() !== notificationIds)

    dispatch(wantAlerts(team))
    if (!isSaved) dispatch(tellNotSaved())
  }

/** Switches a team's push notification on or off, first in the app and then on the server. */
export const changeTeamAlert =
  ({ isOn, notificationId, ...team }: AlertChange): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const others = getWantedAlerts({ ...team, teamState: getState().teamState }).filter(
      (id) => id !== notificationId,
    )
    const notificationIds = isOn ? [...others, notificationId] : others
    dispatch(wantAlerts({ ...team, notificationIds }))

    const saves = savesOf(getState)
    const key = `${team.leagueId}/${team.teamId}`
    const save = saves.get(key) ?? dispatch(saveWantedAlerts(team)).finally(() => saves.delete(key))
    saves.set(key, save)
    await save
  }
