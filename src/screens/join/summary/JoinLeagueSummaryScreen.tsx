/*
 * Shows an invited league with either the join form or the reason why joining is too late, and the
 * league's rules below. The store supplies membership, lateness and whether the league's settings
 * are held, while `useVisitedLeague` turns loading into one status that decides the lower half of
 * the page. A user who already has a team when the screen mounts gets a loader instead, and that
 * team opens once the screen is focused.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { Analytics } from '@/config/analytics/Analytics'
import { forgetInvitation } from '@/domain/invitation/invitationSlice'
import { hasLeagueSettings } from '@/domain/league/selectors'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { openOwnTeam } from '../enterLeague'
import { useVisitedLeague } from '../useVisitedLeague'
import { getLateness, isMember } from './invitedLeague'
import { JoinForm } from './JoinForm'
import { type Invitation, loadLeagueToJoin, withCampaign } from './joining'
import { LateInvitation } from './LateInvitation'
import { LeagueSummary } from './LeagueSummary'

const connector = connect(
  (state: RootState, invitation: Invitation) => ({
    isHeld: hasLeagueSettings({ ...state, leagueId: invitation.leagueId }),
    isMember: isMember(state, invitation),
    lateness: getLateness(state, invitation),
  }),
  { forgetInvitation, loadLeagueToJoin, openOwnTeam, purgeErrors },
)

type Props = ConnectedProps<typeof connector> & FocusProps & Invitation

/** Joins a league by invitation or from `CustomLeaguesScreen`: a form above the league's rules. */
export const BaseJoinLeagueSummaryScreen = ({
  forgetInvitation: forget,
  isFocused,
  isHeld,
  isMember,
  lateness,
  loadLeagueToJoin: load,
  openOwnTeam,
  purgeErrors: purge,
  ...invitation
}: Props) => {
  const { campaign, leagueId } = invitation
  const { reload, status } = useVisitedLeague({
    isFocused,
    isHeld,
    leagueId,
    load: () => load(leagueId),
  })
  // An error left over from an earlier request could otherwise make `getLateness` report this
  // league as gone.
  useShown(isFocused, purge)
  // Lateness worked out before the load ends may rest on old data, so the invitation is kept until
  // then. A failed load counts as ended too, because `isGone` follows from a failure.
  const hasEnded = status !== 'loading'
  useShown(isFocused && hasEnded && lateness !== undefined, () => forget(leagueId))
  // Holds the membership as it was at mount. A successful join turns `isMember` true while the
  // form is open, and `joinInvitedLeague` then enters the league itself, so `openOwnTeam` mustn't
  // run as well.
  const [hasTeam] = useState(isMember)
  useShown(isFocused && hasTeam, () => openOwnTeam(leagueId))
  useShown(true, () => {
    const { joinLeagueSummary } = trackingValues.view
    Analytics.shared.trackView({ ...joinLeagueSummary, ...withCampaign(campaign) })
  })
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (hasTeam) return <ScreenLoading />
  // A failed load offers a retry except for `isGone`, where the card already explains the failure.
  return (
    <ScreenContainer avoidKeyboard column narrow scroll>
      {lateness ? (
        <LateInvitation reason={lateness} />
      ) : (
        <JoinForm invitation={invitation} isLoading={status === 'loading'} />
      )}
      {status === 'loading' ? <LoadingFooter loading /> : null}
      {status === 'failed' && lateness !== 'isGone' ? (
        <LoadFailure onPress={reload} text="Couldn’t load league settings" />
      ) : null}
      {status === 'loaded' ? <LeagueSummary leagueId={leagueId} /> : null}
    </ScreenContainer>
  )
}

export const JoinLeagueSummaryScreen = withNavigationFocus(connector(BaseJoinLeagueSummaryScreen))
