/*
 * Takes a team's wanted alerts from the store, loads the team's settings while the screen is
 * shown, and returns the load's state with what the switches need. `isOn` answers from the store
 * and `change` dispatches the save of one alert, so this hook keeps no copy of the list.
 */
import { useDispatch, useSelector } from 'react-redux'
import { getLeagueTeamSettings } from '@/api/vuzazad/actions/team'
import { changeTeamAlert } from '@/api/vuzazad/actions/teamAlerts'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { getWantedAlerts } from '@/domain/team/selectors'
import { useLoad } from '@/loading/useLoad'
import type { AppDispatch, RootState } from '@/store/types'

/** A team's alerts, for the switches of a screen. */
export const useTeamAlerts = (isShown: boolean, { leagueId, teamId }: OfTeam) => {
  const dispatch = useDispatch<AppDispatch>()
  const wanted = useSelector(({ teamState }: RootState) =>
    getWantedAlerts({ leagueId, teamId, teamState }),
  )
  // An empty league or team id keeps the load from starting.
  const loading = useLoad(
    isShown && Boolean(leagueId && teamId),
    () => dispatch(getLeagueTeamSettings({ leagueId, teamId })),
    [leagueId, teamId],
  )
  return {
    ...loading,
    /** False until the alerts have loaded, since each save replaces the whole list. */
    canChange: loading.status === 'loaded',
    change: (notificationId: string, isOn: boolean) =>
      dispatch(changeTeamAlert({ isOn, leagueId, notificationId, teamId })),
    isOn: (notificationId: string) => wanted.includes(notificationId),
  }
}
