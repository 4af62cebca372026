import { type ConnectedProps, connect } from 'react-redux'
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Analytics } from '@/config/analytics/Analytics'
import { hasLeagueSettings } from '@/domain/league/selectors'
import { useShown } from '@/navigation/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { useVisitedLeague } from '../useVisitedLeague'
import { JoinForm } from './JoinForm'
import { type Invitation, loadLeagueToJoin, withCampaign } from './joining'
import { LeagueSummary } from './LeagueSummary'

const connector = connect(
  ({ leagueState }: RootState, { leagueId }: Invitation) => ({
    isHeld: hasLeagueSettings({ leagueId, leagueState }),
  }),
  { loadLeagueToJoin, purgeErrors },
)

type Props = ConnectedProps<typeof connector> & FocusProps & Invitation

/** The last step into a league that the user has chosen: his team's name, above what he joins. */
export const BaseJoinLeagueSummaryScreen = ({
  isFocused,
  isHeld,
  loadLeagueToJoin: load,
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
  useShown(isFocused, purge)
  useShown(true, () => {
    const { joinLeagueSummary } = trackingValues.view
    Analytics.shared.trackView({ ...joinLeagueSummary, ...withCampaign(campaign) })
  })
  return (
    <ScreenContainer avoidKeyboard column narrow safeBottom scroll>
      <JoinForm invitation={invitation} isLoading={status === 'loading'} />
      {status === 'loading' ? <LoadingFooter loading /> : null}
      {status === 'failed' ? (
        <LoadFailure onPress={reload} text="Error loading league settings" />
      ) : null}
      {status === 'loaded' ? <LeagueSummary leagueId={leagueId} /> : null}
    </ScreenContainer>
  )
}

export const JoinLeagueSummaryScreen = connector(withNavigationFocus(BaseJoinLeagueSummaryScreen))
