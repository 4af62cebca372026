import { editTeamAutoSwapPlayers, getTeamAutoSwapPlayers } from '@/api/vuzazad/actions/league'
import { editTeamSettingsV3, getTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { AlertModal } from '@/components/alertModal/AlertModal'
import { Analytics } from '@/config/analytics/Analytics'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings, LYNRIX } from '@/domain/team/selectors'
import { i18nService } from '@/i18n/i18nService'
import { tellNotSaved } from '@/store/tellNotSaved'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { createQueue } from '@/util/coordination'
import type { LineupMode } from './lineupModes'

/** Runs requests one after the other, so that an older choice can't replace a newer one. */
const inTurn = createQueue()

const save =
  (change: AppThunk<Promise<boolean>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await inTurn(() => dispatch(change)))) dispatch(tellNotSaved())
  }

/** Changes the assistant's mode. A switch from Auto-Swap to Auto-Optimize needs a confirmation. */
export const chooseLineupMode =
  (team: OfTeam, { linkName, lynrix }: LineupMode): AppThunk =>
  (dispatch, getState) => {
    const choose = async () => {
      await dispatch(save(editTeamSettingsV3({ ...team, attributes: { lynrix } })))
      if (lynrix !== LYNRIX.AUTO_OPTIMIZE_LINEUP) return
      // In this mode, the server changes the lineup at once.
      const { season, week } = getSelectedId(getState())
      dispatch(getTeamRoster({ ...team, season, week }, { fresh: true, quietly: true }))
    }
    const held = getTeamSettings({ ...team, teamState: getState().teamState })?.lynrix
    if (held !== LYNRIX.AUTO_SWAP_INACTIVES || lynrix !== LYNRIX.AUTO_OPTIMIZE_LINEUP) {
      Analytics.shared.trackAction({ ...trackingValues.action.lynrixSetting, linkName })
      choose()
      return
    }
    const textOf = (part: 'cancel' | 'confirm' | 'description' | 'title') =>
      i18nService.t(`velora.lynrixSettings.autoOptimizeWarning.${part}`)
    AlertModal.alert(textOf('title'), textOf('description'), [
      { text: textOf('confirm').toUpperCase(), onPress: choose },
      { text: textOf('cancel').toUpperCase(), style: 'tertiary' },
    ])
  }

/** Resolves with whether the order of the backups has loaded. */
export const loadBackups =
  ({ leagueId, season, teamId, week }: SelectedId): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [hasBackups] = await Promise.all([
      inTurn(() => dispatch(getTeamAutoSwapPlayers({ leagueId, teamId }))),
      // A link can open the screen before the assistant's mode and the roster have loaded.
      inTurn(() => dispatch(getTeamSettingsV3({ leagueId, teamId }))),
      dispatch(getTeamRoster({ leagueId, season, teamId, week }, { quietly: true })),
    ])
    return hasBackups
  }

/** Settles once the store has the server's order. */
export const saveBackups = (team: OfTeam, playerIds: readonly string[]) =>
  save(editTeamAutoSwapPlayers({ ...team, playerIds }))
