/*
 * Loads a league's directory settings and then hands them to the form for editing. Until they are
 * there, the screen shows a loading state, or a message with a way to try again if the load
 * failed. The form does the editing and saving itself; this screen only adds the league's id and
 * the user's roles.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { isLeagueManager } from '@/domain/league/roles'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getUserId, isWinner } from '@/store/userSelectors'
import { PublishForm } from './PublishForm'
import { loadPublication, type Publication } from './publishing'

/**
 * Both roles are read from the store again whenever it changes, so a league that reaches the store
 * after the screen has opened still updates `isManager`.
 */
const connector = connect(
  (state: RootState) => ({
    isManager: isLeagueManager({
      league: getSelectedLeague(state),
      userId: getUserId(state.userState),
    }),
    isWinner: isWinner(state.userState),
    selectedLeagueId: getSelectedLeagueId(state.selectedState),
  }),
  { loadPublication },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** Lets commissioners list their league in the directory, so that other users can find it. */
export const BaseLeaguePublishScreen = ({ isFocused, selectedLeagueId, ...props }: Props) => {
  // The load and the form use this same id, so changes are saved to the league whose settings were
  // loaded.
  const leagueId = useOpenedLeague(isFocused, selectedLeagueId)
  const [publication, setPublication] = useState<Publication>()
  // The result tells the hook whether the load worked. `loadPublication` gives `undefined` for a
  // failure, which leaves no publication to show.
  const { reload, status } = useLoadOnce(isFocused, async () => {
    const loaded = await props.loadPublication(leagueId)
    setPublication(loaded)
    return loaded !== undefined
  })

  if (status === 'loading') return <ScreenContainer loading />
  // Has to follow the check for loading: there is no publication during the first load either, and
  // the failure would show too early.
  if (!publication) {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load league settings" />
      </ScreenContainer>
    )
  }
  // The form takes `first` as its starting values, so it may only appear once they are complete.
  return (
    <PublishForm
      first={publication}
      isFocused={isFocused}
      isManager={props.isManager}
      isWinner={props.isWinner}
      leagueId={leagueId}
    />
  )
}

export const LeaguePublishScreen = withNavigationFocus(connector(BaseLeaguePublishScreen))
