import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useLoadOnce } from '@/navigation/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { useRepeatedLoad } from '@/navigation/useRepeatedLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { setWeek } from '@/store/selectedSlice'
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
  const load = () => props.loadMatchups(id)
  const { isRefreshing, refresh, reload, status } = useLoadOnce(isShown, load, [leagueId, week])
  const isLoading = status === 'loading'
  const shown = `${leagueId} ${week}`
  const isLive = isShown && !isLoading && isUnderWay
  useRepeatedLoad(isLive, () => props.followMatchups(id), [leagueId, week, areGamesRunning])

  if (isLoading) return <ScreenContainer loading />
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
        isMatchupOnly={isMatchupOnly}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        onWeekChange={props.setWeek}
      />
      <TabTracker isFocused={isFocused} key={shown} pageAnalytics={pageView} />
    </>
  )
}

export const MatchupScreen = connector(withNavigationFocus(BaseMatchupScreen))
