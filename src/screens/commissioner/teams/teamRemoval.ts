import { deleteTeams } from '@/api/vuzazad/actions/commissioner'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { fewestTeamsOf } from '@/domain/league/playoffPlan'
import { isLeagueManager } from '@/domain/league/roles'
import type { VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { showAlert } from '@/store/flowSlice'
import { tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { doesExist } from '@/util/values'
import { reasonsOf, textOfReasons } from '../frame/refusal'
import { reloadLeague } from '../frame/saveSettings'

/** `maxTeams` also counts open places. It is 0 if the league's size is unknown. */
export const mostRemovable = (league: VuzazadLeague) =>
  league.maxTeams > 0 ? league.maxTeams - fewestTeamsOf(league) : Infinity

/** A league needs an even number of teams, so they are removed in pairs. */
export const canRemove = (league: VuzazadLeague, { length }: readonly string[]) =>
  length > 0 && length % 2 === 0 && length <= mostRemovable(league)

/** Whether a commissioner manages the team. Such a team can't be removed. */
export const isCommissionersTeam = (league: VuzazadLeague, team: VuzazadTeam) =>
  [team.managerUserId, team.coManagerUserId].some((userId) => isLeagueManager({ league, userId }))

/** Loads all teams, since the store may have only the user's own. */
export const loadTeams = (leagueId: string) =>
  getLeagueStandings({ bustCache: true, leagueId }, { quietly: true })

interface LeavingTeam {
  readonly managerName: string | null | undefined
  readonly teamName: string
}

/** The dialog names the managers, too, because they are removed with their teams. */
export const askToRemove = (teams: readonly LeavingTeam[], remove: () => void) =>
  showDialog({
    title: 'Remove these teams and their managers?',
    message: teams
      .map(({ managerName, teamName }) =>
        [teamName, managerName].filter(doesExist).map(isolateName).join(', '),
      )
      .join('\n'),
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Remove', onPress: remove },
    ],
  })

interface Removal {
  readonly leagueId: string
  readonly teamIds: readonly string[]
}

/** Removes teams and closes the screen. After a failure, the screen and the selection stay. */
export const removeTeams =
  (removal: Removal, isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(deleteTeams(removal))
    } catch (refusal) {
      const message = textOfReasons(reasonsOf(refusal), 'Failed to remove teams.')
      dispatch(tellFailure({ isHere, message, subject: 'Remove Teams Failed', title: 'Error' }))
      dispatch(reloadLeague(removal.leagueId))
      return
    }
    dispatch(reloadLeague(removal.leagueId))
    dispatch(showAlert({ message: 'Teams removed', type: 'success' }))
    if (isHere()) NavigationService.goBack(SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY)
  }
