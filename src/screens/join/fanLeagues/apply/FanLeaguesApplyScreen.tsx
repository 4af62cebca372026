/*
 * Shows the application form for one league and sends what the user writes. The league is loaded
 * unless its teams are already in the store, and until it is there a spinner or a retry takes the
 * place of the form. The typed note is kept under a key for this league, and a submission hands it
 * to `applyToLeague`, which reports the outcome and goes back.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { Button } from '@/components/button/Button'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { useTypedText } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import { getLeague, getTeamsInLeague } from '@/domain/league/selectors'
import { useShown } from '@/loading/useShown'
import { useSubmission } from '@/loading/useSubmission'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getEmailAddress } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { loadLeague } from '../../../league/information/loadLeague'
import { FormFooter } from '../../FormFooter'
import { useVisitedLeague } from '../../useVisitedLeague'
import { ApplicationForm } from './ApplicationForm'
import { applyNoteField, applyToLeague } from './applying'

interface OwnProps {
  readonly leagueId: string
}

/**
 * `hasTeams` decides whether the league still has to be loaded. A league that is in the store
 * without teams isn't enough.
 */
const connector = connect(
  ({ leagueState, userState }: RootState, { leagueId }: OwnProps) => ({
    emailAddress: getEmailAddress(userState),
    hasTeams: getTeamsInLeague({ leagueId, leagueState }).length > 0,
    league: getLeague({ leagueId, leagueState }),
    users: leagueState.users,
  }),
  { applyToLeague, loadLeague, purgeErrors },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** An application to a league whose commissioner chooses the members. */
export const BaseFanLeaguesApplyScreen = (props: Props) => {
  const { emailAddress, hasTeams, isFocused, league, leagueId, users } = props
  // The key contains the league's id, for example `applyNote.7`, so a note for one league doesn't
  // turn up in the form of another.
  const [applyNote, setApplyNote] = useTypedText(applyNoteField(leagueId))
  // Errors in the store may come from an earlier request. They are dropped when the screen is
  // shown, so they can't be taken for an answer to this application.
  useShown(isFocused, () => {
    props.purgeErrors()
    Analytics.shared.trackView(trackingValues.view.fanLeaguesApply)
  })
  // `isHeld` and `load` rest on the same check: with teams in the store, `load` resolves with true
  // and sends no request.
  const { reload, status } = useVisitedLeague({
    isFocused,
    isHeld: hasTeams,
    leagueId,
    // The previous screen has usually just loaded the league.
    load: async () => hasTeams || props.loadLeague(leagueId),
  })
  // `isHere` is passed on because the user can leave while the request runs, and the thunk has to
  // ask again after waiting. `isPending` disables the button meanwhile, so a second press doesn't
  // send the application twice.
  const { isPending, submit } = useSubmission((isHere) =>
    props.applyToLeague({ applyNote, leagueId }, isHere),
  )

  // Teams in the store overrule the status, so the form appears without a spinner. If loading has
  // ended and there is still no league, the retry is shown.
  const isLoading = !hasTeams && status === 'loading'
  if (isLoading || !league) {
    return (
      <ScreenContainer loading={isLoading}>
        <LoadFailure onPress={reload} text="Couldn’t load this league" />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer
      avoidKeyboard
      column
      footer={
        <FormFooter>
          <Button
            accessibilityHint="Submit request to join league"
            accessibilityLabel="Submit"
            disabled={isPending}
            loading={isPending}
            onPress={submit}
            primary
            testID="SUBMIT_REQUEST_TO_JOIN_LEAGUE_BUTTON"
          >
            Submit
          </Button>
        </FormFooter>
      }
      narrow
      noPadding
      scroll
      testID="FAN_LEAGUES_APPLY_SCREEN"
    >
      <ApplicationForm
        emailAddress={emailAddress}
        league={league}
        note={applyNote}
        onNoteChange={setApplyNote}
        users={users}
      />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through `connector` to the screen.
 */
export const FanLeaguesApplyScreen = withNavigationFocus(connector(BaseFanLeaguesApplyScreen))
