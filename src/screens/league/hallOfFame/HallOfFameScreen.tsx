/*
 * Shows a league's all-time records or, once a season is picked in the header, that season's
 * standings. The chosen `gameId` drives everything: it decides what is loaded, which data is read
 * from the store and which page is tracked. The load writes to the store and the content is read
 * back through the view, so what is drawn depends on the data that is there.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useLoad } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { HOUR } from '@/util/durations'
import { AllTime, type TimeRange } from './AllTime'
import { HallOfFameHeader } from './HallOfFameHeader'
import { ALL_TIME, loadHistory } from './hallOfFameLoads'
import { createHallOfFameView, getStandingsData } from './hallOfFameView'
import { PastSeason, type StandingsType } from './PastSeason'

const connector = connect(
  () => {
    // Made once per mounted screen, so that its results can be reused between state changes.
    const getView = createHallOfFameView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { loadHistory },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const { hallOfFame, hallOfFameSeason } = trackingValues.view

/** A league's champions and highest scores, or the standings of one past season. */
export const BaseHallOfFameScreen = ({ isFocused, view, ...props }: Props) => {
  const { hasAlmanac, history, leagueId, pastSeasons, userId } = view
  const [gameId, setGameId] = useState(ALL_TIME)
  // This and the time range are kept here because `AllTime` and `PastSeason` unmount when the user
  // switches between them. After choosing "Season", opening 2024 and going back, the season table
  // is still selected.
  const [standingsType, setStandingsType] = useState<StandingsType>('Final')
  const [timeRange, setTimeRange] = useState<TimeRange>('WEEK')
  const load = () => props.loadHistory({ gameId, leagueId })
  // `leagueId` can be left out of the list because `ScreenOfLeague` remounts this component for
  // another league.
  const { reload, status } = useLoad(isFocused, load, [gameId], { maxAge: HOUR })

  // Must come after the hooks, which have to run on every render.
  if (status === 'loading') return <ScreenContainer loading />
  const isAllTime = gameId === ALL_TIME
  // Falls back to an empty text when no past season has this id.
  const season = pastSeasons.find((past) => past.gameId === gameId)?.season ?? ''
  const data = getStandingsData(history, { gameId, leagueId })
  // Tests for data instead of a failed status, so data already in the store stays visible if a
  // later load fails. The header is drawn in either case, which leaves the other seasons within
  // reach.
  const hasHistory = isAllTime ? hasAlmanac : data !== undefined
  return (
    <ScreenContainer column containerStyle={styles.column} scroll>
      <HallOfFameHeader gameId={gameId} onGameIdChange={setGameId} view={view} />
      {hasHistory ? null : <LoadFailure onPress={reload} text="Couldn’t load league history" />}
      {isAllTime && hasAlmanac ? (
        <AllTime onTimeRangePress={setTimeRange} timeRange={timeRange} view={view} />
      ) : null}
      {data ? (
        <PastSeason
          data={data}
          loginUserId={userId}
          onStandingsTypePress={setStandingsType}
          season={season}
          standingsType={standingsType}
        />
      ) : null}
      <TabTracker
        isFocused={isFocused}
        pageAnalytics={isAllTime ? hallOfFame : { ...hallOfFameSeason, pageDetail: season }}
      />
    </ScreenContainer>
  )
}

/** Resets the chosen season when another league is selected. */
const ScreenOfLeague = (props: Props) => (
  <BaseHallOfFameScreen {...props} key={props.view.leagueId} />
)

/**
 * The connector supplies the `view` from which `ScreenOfLeague` takes its key, so it has to wrap
 * it.
 */
export const HallOfFameScreen = withNavigationFocus(connector(ScreenOfLeague))

const styles = StyleSheet.create({ column: { gap: 8, paddingBottom: 16 } })
