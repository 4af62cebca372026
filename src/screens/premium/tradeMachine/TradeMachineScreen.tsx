/*
 * Lists the trades suggested to the selected team, under a header that changes with the status of
 * the load. The store supplies the view, the load refreshes it, and a set of hidden trade ids
 * decides which cards remain. That set lives both in component state and in storage, and the two
 * are written together. Hiding filters the list only: the introduction still gets the whole view,
 * so its counts include hidden trades.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { narrowColumn } from '@/components/card/cardColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { FlatList } from '@/components/scroll/lists'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { SuggestedTradeCard } from '@/screens/trades/coach/SuggestedTradeCard'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { readHiddenTrades, saveHiddenTrades } from './hiddenTrades'
import { loadSuggestedTrades } from './loadSuggestedTrades'
import { NoSuggestions } from './NoSuggestions'
import { TradeMachineHero } from './TradeMachineHero'
import { TradeMachineIntroduction } from './TradeMachineIntroduction'
import { createTradeMachineView } from './tradeMachineView'

const connector = connect(
  () => {
    // With a function that returns a function, connect calls the outer one once per mounted
    // component, so each screen has a view of its own.
    const getView = createTradeMachineView()
    return (state: RootState) => ({ view: getView(state) })
  },
  { loadSuggestedTrades },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** All trades suggested to the user's team, except those that the user has hidden this week. */
export const BaseTradeMachineScreen = ({ isFocused, view, ...props }: Props) => {
  const { gameTradesRecommended, id, trades } = view
  const { leagueId, season, teamId, week } = id
  useShown(true, () => Analytics.shared.trackView(trackingValues.view.tradeMachine, true))
  // The request itself needs only the league and the team; the week is listed as a further key of
  // the load.
  const { reload, status } = useLoadOnce(isFocused, () => props.loadSuggestedTrades(id), [
    leagueId,
    teamId,
    week,
  ])

  // Undefined until the stored ids have been read. The list gets no trades until then, so a hidden
  // one can't appear for a moment.
  const [hidden, setHidden] = useState<ReadonlySet<string>>()
  // Reading depends on all four values: league and team form the storage key, while season and
  // week decide whether the entry still holds.
  useShown(true, () => setHidden(readHiddenTrades(id)), [leagueId, season, teamId, week])
  const hide = (tradeId: string) => {
    // Copies the set, because React skips a state update that passes the same object. If "a" is
    // hidden and "b" is pressed, the new set holds both; an undefined set counts as empty.
    const tradeIds = new Set(hidden).add(tradeId)
    // Saving replaces the whole entry, so it needs the full set and not just the new id.
    saveHiddenTrades(id, tradeIds)
    setHidden(tradeIds)
  }

  const isLoaded = status === 'loaded'
  // An empty list has two meanings after loading. With two trades, both hidden, `trades.length` is
  // still 2 and the text is "allHidden"; with no trades at all it is "noneFound". While loading or
  // after a failure the list is empty too, but then the header tells the user why and this text
  // stays away.
  return (
    <ScreenContainer style={styles.page}>
      <FlatList
        contentContainerStyle={styles.content}
        data={isLoaded && hidden ? trades.filter(({ trade }) => !hidden.has(trade.tradeId)) : []}
        keyExtractor={({ trade }) => trade.tradeId}
        ListEmptyComponent={
          isLoaded ? (
            <Text style={styles.nothing}>
              {i18nService.t(
                `velora.tradeMachineScreen.${trades.length > 0 ? 'allHidden' : 'noneFound'}`,
              )}
            </Text>
          ) : null
        }
        ListHeaderComponent={
          <>
            <TradeMachineHero tradesRecommended={isLoaded ? gameTradesRecommended : undefined} />
            {status === 'loading' ? (
              <View
                accessibilityLabel="Loading"
                accessibilityRole="progressbar"
                style={styles.spinner}
              >
                <ActivityIndicator aria-hidden color={COLORS.CERULEAN} size="large" />
              </View>
            ) : null}
            {status === 'failed' ? (
              <NoSuggestions hasTeam={teamId !== ''} onRetry={reload} />
            ) : null}
            {isLoaded ? <TradeMachineIntroduction isShown={isFocused} view={view} /> : null}
          </>
        }
        renderItem={({ item }) => (
          <View style={styles.trade}>
            <SuggestedTradeCard {...item} onHide={hide} />
          </View>
        )}
        testID="TRADE_MACHINE"
      />
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is the outer one, and connect hands `isFocused` on to the screen with its own
 * props.
 */
export const TradeMachineScreen = withNavigationFocus(connector(BaseTradeMachineScreen))

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.MERCURY },
  content: { paddingBottom: 30 },
  spinner: { marginVertical: 20 },
  nothing: { ...LETTERING.lead, ...narrowColumn, color: COLORS.BLACK, paddingHorizontal: 24 },
  trade: { ...narrowColumn, paddingHorizontal: 16 },
})
