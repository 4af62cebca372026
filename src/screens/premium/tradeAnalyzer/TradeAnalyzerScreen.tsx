/*
 * Loads what a suggested trade needs and shows its analysis, a loading state or a message. The
 * connector derives the analysis and the selected ids from the store, and `ScreenOfLeague` holds
 * the screen back until a league id is among them. Only then does `BaseTradeAnalyzerScreen` mount
 * and start its two loads.
 */
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { COLORS } from '@/components/theme/colors'
import { Analytics } from '@/config/analytics/Analytics'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadSuggestedTrades } from '../tradeMachine/loadSuggestedTrades'
import { AnalyzedTrade } from './AnalyzedTrade'
import { createTradeAnalysis } from './tradeAnalysis'
import { loadRosterComparison } from './tradeAnalysisLoads'

interface Own {
  readonly tradeId: string
}

const connector = connect(
  () => {
    // `connect` calls the outer function once per mounted screen, so each has its own
    // `getAnalysis`. A shared one would serve screens with different trades.
    const getAnalysis = createTradeAnalysis()
    return (state: RootState, { tradeId }: Own) => getAnalysis(state, tradeId)
  },
  { loadRosterComparison, loadSuggestedTrades },
)

type Props = Own & ConnectedProps<typeof connector> & FocusProps

/** Shows how a suggested trade would change both teams. */
export const BaseTradeAnalyzerScreen = ({ analysis, id, isFocused, ...props }: Props) => {
  const { leagueId, season, teamId, userId, week } = id
  useOpenedLeague(isFocused, leagueId)
  useShown(true, () => Analytics.shared.trackView(trackingValues.view.tradeMachineAnalyzer, true))
  // The status of this load alone chooses between the loading state and the two messages, and
  // `reload` repeats just this one.
  const { reload, status } = useLoadOnce(isFocused, () => props.loadSuggestedTrades(id), [
    leagueId,
    teamId,
  ])
  // Its status isn't read, so a failure here doesn't bring up the failure message by itself.
  useLoadOnce(isFocused, () => props.loadRosterComparison(id), [leagueId, season, userId, week])

  // Comes before the status check, so that an analysis the store can already give shows at once
  // and stays during a reload.
  if (analysis) return <AnalyzedTrade analysis={analysis} id={id} />
  if (status === 'loading') return <ScreenContainer loading style={styles.page} />
  // Two cases remain: the load failed, or it finished without this trade among the suggestions.
  return (
    <ScreenContainer style={styles.page}>
      <LoadFailure
        onPress={reload}
        text={
          status === 'failed' ? 'Couldn’t load this trade' : 'This trade is no longer suggested.'
        }
      />
    </ScreenContainer>
  )
}

/** Waits for a selected league, since a link can open the screen before there is one. */
const ScreenOfLeague = (props: Props) =>
  props.id.leagueId ? (
    <BaseTradeAnalyzerScreen {...props} />
  ) : (
    <ScreenContainer loading style={styles.page} />
  )

/**
 * The connector passes `isFocused` through from the outer wrapper and adds `id`, which
 * `ScreenOfLeague` needs, so that one has to be innermost.
 */
export const TradeAnalyzerScreen = withNavigationFocus(connector(ScreenOfLeague))

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.WHITE } })
