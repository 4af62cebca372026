import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useLoad } from '@/navigation/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { useRepeatedLoad } from '@/navigation/useRepeatedLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { setWeek } from '@/store/selectedSlice'
import { MINUTE } from '@/util/durations'
import { MatchupPage } from './MatchupPage'
import { followMatchups, loadMatchups } from './matchupLoads'
import { createMatchupView } from './matchupView'

const connector = connect(createMatchupView, { followMatchups, loadMatchups, setWeek })

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** With both of these it shows this matchup alone. */
  readonly matchupId?: string
  readonly teamId?: string
}

/** The week's matchups, the user's own first, with the points of every player as they come in. */
export const BaseMatchupScreen = ({ isFocused, matchupId, teamId, ...props }: Props) => {
  const { areGamesRunning, id, isUnderWay, matchups, pageView } = props
  const { leagueId, week } = id
  const isMatchupOnly = Boolean(matchupId && teamId)
  useOpenedLeague(isFocused && isMatchupOnly, leagueId)

  const isShown = isFocused && leagueId !== ''
  const { hasEnded, isRefreshing, refresh, reload, status } = useLoad(
    isShown,
    (manner) => props.loadMatchups(id, manner),
    [leagueId, week],
    { isKnown: props.isKnown, maxAge: MINUTE },
  )
  const shown = `${leagueId} ${week}`
  const isLive = isShown && hasEnded && isUnderWay
  useRepeatedLoad(isLive, () => props.followMatchups(id), [leagueId, week, areGamesRunning])

  if (status === 'loading') return <ScreenContainer loading />
  return (
    <>
      <MatchupPage
        {...props}
        failure={
          status === 'failed' && !matchups.length ? (
            <LoadFailure onPress={reload} text="Error loading matchups" />
          ) : null
        }
        isFocused={isFocused}
        isLoading={!hasEnded}
        isMatchupOnly={isMatchupOnly}
        isRefreshing={isRefreshing}
        key={leagueId}
        onRefresh={refresh}
        onWeekChange={props.setWeek}
      />
      <TabTracker isFocused={isFocused} key={shown} pageAnalytics={pageView} />
    </>
  )
}

export const MatchupScreen = connector(withNavigationFocus(BaseMatchupScreen))
