/*
 * Loads the selected week's matchups and decides what MatchupPage may draw. `useLoad` fetches
 * them, and once that load has ended, `useRepeatedLoad` follows them while the week is under way.
 * A league that hasn't been drawn yet shows a loading container. After that the page stays
 * mounted, and a newly selected week just replaces the cards with a placeholder.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadingPlace } from '@/components/list/LoadingPlace'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useShortWait } from '@/loading/lateSections'
import { useLoad } from '@/loading/useLoad'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { setWeek } from '@/store/selectedSlice'
import { MINUTE } from '@/util/durations'
import { MatchupPage } from './MatchupPage'
import { followMatchups, loadMatchups } from './matchupLoads'
import { createMatchupView } from './matchupView'

const connector = connect(createMatchupView, { followMatchups, loadMatchups, setWeek })

/**
 * One shared array, so that the page gets the same `matchups` on each render while loading.
 */
const NO_MATCHUPS: Props['matchups'] = []

/** Approximate height of a matchup card. */
const LOADING_HEIGHT = 200

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /** With both `matchupId` and `teamId`, the screen shows only this matchup. */
  readonly matchupId?: string
  readonly teamId?: string
}

/** The week's matchups with live points, the user's own first. */
export const BaseMatchupScreen = ({
  areHighlightsMissing,
  isFocused,
  isKnown,
  matchupId,
  teamId,
  ...props
}: Props) => {
  const { areGamesRunning, id, isUnderWay, matchups, pageView } = props
  const { leagueId, week } = id
  const isMatchupOnly = Boolean(matchupId && teamId)
  useOpenedLeague(isFocused && isMatchupOnly, leagueId)

  const { hasEnded, isRefreshing, refresh, reload, status } = useLoad(
    isFocused,
    (manner) => props.loadMatchups(id, manner),
    [leagueId, week],
    { isKnown, maxAge: MINUTE },
  )
  const shown = `${leagueId} ${week}`
  // Updates wait for `hasEnded`, so that they don't start while the load is still running.
  const isLive = isFocused && hasEnded && isUnderWay
  useRepeatedLoad(isLive, () => props.followMatchups(id), [leagueId, week, areGamesRunning])

  // The whole page shows a loading state only for a new league, not for another week.
  const [drawnLeague, setDrawnLeague] = useState<string | null>(null)
  const isLoading = status === 'loading'
  // The matchups can be ready before the whole load has ended. If highlights are still due then, a
  // new league's page is held back for a short wait, so that they don't push the cards down right
  // after it appears.
  const isPageHeld = useShortWait(!isLoading && !hasEnded && areHighlightsMissing)
  // `drawnLeague` starts as null, so the first draw comes through here. Another week of the same
  // league skips the block.
  if (drawnLeague !== leagueId) {
    if (isLoading || isPageHeld) return <ScreenContainer loading />
    // React draws again at once with the new value, and the comparison then fails.
    setDrawnLeague(leagueId)
  }
  // The page's key is the league alone, so its state survives a change of week. The tracker's key
  // includes the week, so each week mounts a new one.
  return (
    <>
      <MatchupPage
        {...props}
        instead={
          {
            failed: <LoadFailure onPress={reload} text="Couldn’t load matchups" />,
            loaded: undefined,
            loading: <LoadingPlace height={LOADING_HEIGHT} />,
          }[status]
        }
        isLoading={!hasEnded}
        isMatchupOnly={isMatchupOnly}
        isRefreshing={isRefreshing}
        key={leagueId}
        matchups={isLoading ? NO_MATCHUPS : matchups}
        onRefresh={refresh}
        onWeekChange={props.setWeek}
      />
      <TabTracker isFocused={isFocused} key={shown} pageAnalytics={pageView} />
    </>
  )
}

export const MatchupScreen = withNavigationFocus(connector(BaseMatchupScreen))
