/*
 * Shows one league's introduction, optional team list and rules, taken from the Redux store and
 * loaded through `useVisitedLeague`. Three early returns come first: loading, league gone, and no
 * settings in the store; past them, `league.settings` can be read without a check. A failed load
 * with settings in the store still shows the rules, below a message with a retry. If the join
 * button is on, the footer's press goes through `useSubmission` to the `joinFanLeague` thunk.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Analytics } from '@/config/analytics/Analytics'
import { getApplications, getLeague } from '@/domain/league/selectors'
import { useShown } from '@/loading/useShown'
import { useSubmission } from '@/loading/useSubmission'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { isLeagueGone } from '@/screens/join/summary/invitedLeague'
import { LateInvitation } from '@/screens/join/summary/LateInvitation'
import { useVisitedLeague } from '@/screens/join/useVisitedLeague'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { MINUTE } from '@/util/durations'
import { JoinFooter } from './JoinFooter'
import { joinFanLeague } from './joinFanLeague'
import { LeagueIntroduction } from './LeagueIntroduction'
import { LeagueRules } from './LeagueRules'
import { loadLeagueInformation } from './loadLeague'
import { TeamsList } from './TeamsList'

interface OwnProps {
  readonly analytics: ViewTrackingData
  /**
   * This flag and the two below default to false, so a caller opts in to help, the join button and
   * the team list.
   */
  readonly hasHelp?: boolean
  readonly leagueId: string
  readonly shouldShowJoinButton?: boolean
  readonly shouldShowTeamsList?: boolean
}

/**
 * An application to this league isn't enough by itself: its `answer` must match too, so one with a
 * different answer leaves this false.
 */
const hasApplied = ({ leagueState, userState }: RootState, leagueId: string) =>
  getApplications({ leagueState, userId: getUserId(userState) }).some(
    (application) => application.leagueId === leagueId && application.answer === '',
  )

const connector = connect(
  (state: RootState, { leagueId }: OwnProps) => ({
    hasApplied: hasApplied(state, leagueId),
    isGone: isLeagueGone(state, leagueId),
    league: getLeague({ leagueId, leagueState: state.leagueState }),
    users: state.leagueState.users,
  }),
  { joinFanLeague, loadLeagueInformation, purgeErrors },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** A league's rules, for its members and for users who want to join. */
export const BaseLeagueInformationScreen = ({
  analytics,
  hasHelp = false,
  isFocused,
  isGone,
  league,
  leagueId,
  shouldShowJoinButton = false,
  shouldShowTeamsList = false,
  users,
  ...props
}: Props) => {
  useShown(isFocused, () => {
    props.purgeErrors()
    Analytics.shared.trackView(analytics)
  })
  // The settings decide whether the league counts as held, since the store can have a league
  // without its rules.
  const { reload, status } = useVisitedLeague({
    isFocused,
    isHeld: Boolean(league?.settings),
    leagueId,
    // Goes through `props`, because the bare imported name only creates the thunk and would
    // dispatch nothing.
    load: () => props.loadLeagueInformation(leagueId),
    maxAge: MINUTE,
  })
  const { isPending, submit } = useSubmission((isHere) => props.joinFanLeague(leagueId, isHere))

  // The hooks above must stay ahead of these returns, because React needs the same hooks in the
  // same order on each render.
  if (status === 'loading') return <ScreenContainer loading />
  // Comes before the check for settings; otherwise a gone league without settings would offer a
  // retry.
  if (isGone) {
    return (
      <ScreenContainer column narrow>
        <LateInvitation reason="isGone" />
      </ScreenContainer>
    )
  }
  if (!league?.settings) {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load league rules" />
      </ScreenContainer>
    )
  }
  // Any `publishType` other than 'private' makes the footer offer a direct join.
  const isByApplication = league.settings.publishType === 'private'
  return (
    <ScreenContainer
      column
      footer={
        shouldShowJoinButton ? (
          <JoinFooter
            hasApplied={props.hasApplied}
            isByApplication={isByApplication}
            isJoining={isPending}
            leagueId={leagueId}
            onJoin={submit}
          />
        ) : undefined
      }
      narrow
      noPadding
      scroll
      testID="FAN_LEAGUES_JOIN_SCREEN"
    >
      {status === 'failed' ? (
        <LoadFailure onPress={reload} text="Some of the rules couldn’t be loaded" />
      ) : null}
      <LeagueIntroduction league={league} users={users} />
      {shouldShowTeamsList ? <TeamsList league={league} users={users} /> : null}
      <LeagueRules hasHelp={hasHelp} settings={league.settings} />
    </ScreenContainer>
  )
}

/**
 * `isFocused` comes from the outer wrapper and passes through `connect` as an own prop.
 */
export const LeagueInformationScreen = withNavigationFocus(connector(BaseLeagueInformationScreen))
