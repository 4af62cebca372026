/*
 * Decides whether a press on a place in the lineup opens the editor at once or asks first. The
 * answer depends on a feature switch and on the team's settings in the store. Agreeing starts a
 * save and opens the editor, while cancelling does neither.
 */
import { editTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { AlertModal } from '@/components/alertModal/AlertModal'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_LYNRIX } from '@/config/features/features'
import type { TeamRosterSlot } from '@/domain/roster/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings, LYNRIX } from '@/domain/team/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'

const setByHand =
  ({ leagueId, teamId }: SelectedId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // `null` clears the setting. A falsy result means that the save failed, which the user is then
    // told.
    const isSaved = await dispatch(
      editTeamSettingsV3({ attributes: { lynrix: null }, leagueId, teamId }),
    )
    if (!isSaved)
      dispatch(warnOnce({ message: 'Lynrix couldn’t be turned off. Please try again.' }))
  }

/** Opens the editor for a place in the lineup. If Lynrix sets the lineup, asks to turn that off. */
export const openLineupEditor =
  (id: SelectedId, rosterSlot: TeamRosterSlot): AppThunk<void> =>
  (dispatch, getState) => {
    const open = () =>
      debouncedNavigate(SCREENS.EDIT_ROSTER_LINEUP.KEY, { rosterSlot, week: id.week })
    const { teamState } = getState()
    // Other values, such as `LYNRIX.AUTO_SWAP_INACTIVES`, and settings that haven't loaded open
    // the editor without a question.
    const isAutomatic =
      FeatureService.shared.isKeyEnabled(FEATURE_LYNRIX) &&
      getTeamSettings({ ...id, teamState })?.lynrix === LYNRIX.AUTO_OPTIMIZE_LINEUP
    if (!isAutomatic) {
      open()
      return
    }
    const turnOff = () => {
      // Not awaited, so a slow request doesn't hold up the editor. The warning about a failed save
      // may therefore come when the editor is already open.
      dispatch(setByHand(id))
      open()
    }
    AlertModal.alert(
      'Turn off Lynrix?',
      'Editing your lineup turns off Lynrix to make sure the decisions you make, stick.',
      [
        { text: 'YES, TURN OFF FOR THIS WEEK', onPress: turnOff },
        { text: 'CANCEL', style: 'tertiary' },
      ],
    )
  }
