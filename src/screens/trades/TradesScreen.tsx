/*
 * Lists the open offers and accepted trades and sends the user's answers to them. The store
 * supplies the view, while separate loads for trades and rosters run on the focused screen. A
 * press on a card ends up in `onAnswer`, which refuses it, asks for confirmation, opens the screen
 * for drops or sends the answer at once. What is being sent is kept in `pending`, which goes back
 * to the cards so that they can disable their buttons and show progress.
 */
import { useCallback, useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Bling } from '@/components/ads/Bling'
import { RowButtons } from '@/components/button/RowButtons'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { SectionList } from '@/components/scroll/sectionList'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_BUILDER } from '@/config/features/features'
import { getTradingStopNow } from '@/domain/trade/tradingStop'
import { useLoad } from '@/loading/useLoad'
import { useNews } from '@/loading/useRepeatedLoad'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { isolateName } from '@/util/isolateName'
import { AcceptedTrade } from './AcceptedTrade'
import { NoTrades } from './NoTrades'
import { ProposedTrade } from './ProposedTrade'
import { ProposeTradeButton } from './ProposeTradeButton'
import { countsFrom } from './RosterBanner'
import type { SentAnswer } from './TradeButtons'
import { TradesFooter } from './TradesFooter'
import { answerTrade, counterTrade, type TradeAnswer } from './tradeAnswers'
import { loadRosters, loadTrades } from './tradeLoads'
import {
  type AcceptedTradeView,
  createTradesView,
  type ProposedTradeView,
  type TradesView,
} from './tradesView'

/**
 * The outer function returns a function, so react-redux treats it as a factory and calls it once
 * for each mounted screen.
 */
const connector = connect(
  () => {
    // Created per screen, so anything this selector caches isn't shared with another instance.
    const getView = createTradesView()
    return (state: RootState) => ({
      rosterChanges: state.teamRosterState.changeCount ?? 0,
      // Not part of the view, since the deadline passes without any change of the store's data.
      stop: getTradingStopNow(state),
      view: getView(state),
    })
  },
  { answerTrade, counterTrade, loadRosters, loadTrades },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** Answers that the user has to confirm, with words for the question. */
const QUESTIONS = {
  accept: ['Accept Trade', 'accept'],
  approve: ['Approve Trade', 'approve'],
  cancel: ['Cancel Trade', 'cancel'],
} as const

/**
 * Rejections, vetoes and votes have no entry in `QUESTIONS`, so they are sent without a question.
 */
const isAsked = (answer: TradeAnswer): answer is keyof typeof QUESTIONS =>
  Object.hasOwn(QUESTIONS, answer)

type Shown = AcceptedTradeView | ProposedTradeView

/** Describes a trade, with one line for each team: "Owls receives Abel Reed". */
const inWords = ({ sides }: Shown) =>
  sides.map(({ draftPicks, players, teamName }) => {
    // The team is added because picks of the same round would otherwise read alike. The result is,
    // for example, "2026 Draft Pick: Round 3 (Team 2)".
    const picks = draftPicks.map((pick) => `${pick.headerText} (${isolateName(pick.teamName)})`)
    const gains = [...players.map(({ name }) => name), ...picks]
    // Joining an empty list gives an empty string, so a side without players and picks reads "Owls
    // receives nothing".
    return `${isolateName(teamName)} receives ${gains.join(', ') || 'nothing'}`
  })

/**
 * The week in which the trade takes effect is added only for an accept whose effect is known.
 * `goOn` runs only from the second button. "Go Back" has no handler, so nothing is sent.
 */
const askFirst = (
  answer: keyof typeof QUESTIONS,
  trade: Shown,
  effect: TradesView['effects'][string] | undefined,
  goOn: () => void,
) => {
  const [title, deed] = QUESTIONS[answer]
  const begins = answer === 'accept' && effect ? [countsFrom(effect)] : []
  showDialog({
    title,
    message: [`Are you sure you want to ${deed} this trade?`, ...inWords(trade), ...begins].join(
      '\n',
    ),
    buttons: [
      { text: 'Go Back', style: 'cancel' },
      { text: title, onPress: goOn },
    ],
  })
}

/**
 * Nothing is sent at this point and `pending` stays as it is. The accept screen gets the trade's
 * id to go on with.
 */
const openDrops = (tradeId: string) =>
  debouncedNavigate(NAVIGATORS.ACCEPT_TRADE, {
    screen: SCREENS.ACCEPT_TRADE_WITH_DROP.KEY,
    params: { tradeId },
  })

const Gap = () => <View style={styles.gap} />

/** Open offers by and to the user's team, and accepted trades of the whole league. */
export const BaseTradesScreen = ({ isFocused, stop, view, ...props }: Props) => {
  const { hasTrades, hidePlayerRank, id, recommended, effects, rules, sections } = view
  // The hooks below depend on these two values and not on `id`, which also holds the week and
  // could be a new object for the same team.
  const { leagueId, teamId } = id
  // Loads again after adds and drops, which change how much room the roster has.
  const freshness = { changes: [props.rosterChanges], maxAge: MINUTE }
  const trades = useLoad(isFocused, () => props.loadTrades(id), [leagueId, teamId], {
    ...freshness,
    isKnown: hasTrades,
  })
  // The other manager can answer at any time.
  useNews(isFocused && trades.hasEnded, trades.update, [leagueId, teamId])
  // Kept apart from the trades, so that offers can be shown and rejected while the rosters are
  // still loading.
  const rosters = useLoad(
    isFocused,
    (manner) => props.loadRosters(id, manner),
    [leagueId, teamId],
    freshness,
  )
  // The failure notice stands for either load, so its button starts both again.
  const refresh = () => {
    trades.refresh()
    rosters.refresh()
  }
  // One failure is enough. It also keeps `NoTrades` away, because an empty list may then just mean
  // that nothing could be loaded.
  const hasFailed = [trades, rosters].some(({ status }) => status === 'failed')

  const [pending, setPending] = useState<readonly SentAnswer[]>([])
  const { answerTrade, counterTrade } = props
  // The function stays the same, so that the cards aren't redrawn.
  const onAnswer = useCallback(
    (chosen: TradeAnswer | 'counter', trade: Shown) => {
      const { tradeId } = trade
      const ofTeam = { leagueId, teamId, tradeId }
      const effect = effects[tradeId]
      // Each answer is its own object and is removed by identity, and the updates build on the
      // latest list. If a rejection of trade 1 and a cancellation of trade 3 overlap and the
      // cancellation ends first, only its entry goes and the rejection stays.
      const follow = async (outcome: Promise<unknown>) => {
        const sent = { answer: chosen, tradeId }
        setPending((answers) => [...answers, sent])
        await outcome
        setPending((answers) => answers.filter((other) => other !== sent))
      }
      const send = (answer: TradeAnswer) => follow(answerTrade(answer, ofTeam))

      // The order of these cases matters. An accept that comes too late is refused before drops
      // are considered, so the user doesn't choose players for nothing, and needed drops come
      // before the question. An accept whose effect isn't known passes both checks and is asked
      // about without a week.
      if (chosen === 'counter') {
        // The check on the status narrows the type to an open offer, from which `counter` can be
        // read.
        if (trade.status === 'proposed') follow(counterTrade(ofTeam, trade.counter))
      } else if (chosen === 'accept' && effect?.isTooLate) {
        showDialog({ title: 'Accept Trade', message: countsFrom(effect) })
      } else if (chosen === 'accept' && effect?.dropCount) openDrops(tradeId)
      else if (isAsked(chosen)) askFirst(chosen, trade, effect, () => send(chosen))
      else send(chosen)
    },
    [answerTrade, counterTrade, leagueId, effects, teamId],
  )

  // Stays below the hooks, since React needs the same hooks in the same order on each render. Only
  // the trades are waited for here, not the rosters.
  if (trades.status === 'loading') return <ScreenContainer loading />
  const canPropose = !stop && FeatureService.shared.isKeyEnabled(FEATURE_TRADE_BUILDER)
  // `pending` is handed over whole, because the cards also disable buttons for answers to other
  // trades.
  const shared = { hidePlayerRank, onAnswer, pending }
  return (
    <ScreenContainer testID="TRADES_SCREEN">
      <RowButtons
        areFinal
        order={sections.flatMap(({ data }) => data.map(({ tradeId }) => tradeId))}
      >
        <SectionList
          contentContainerStyle={styles.column}
          extraData={`${pending.map(({ tradeId }) => tradeId)} ${rosters.hasEnded}`}
          // The number of trades that are visible on a phone at first.
          initialNumToRender={3}
          ItemSeparatorComponent={Gap}
          keyExtractor={({ tradeId }) => tradeId}
          ListEmptyComponent={hasFailed || stop ? null : NoTrades}
          // Velora's suggestion loads late. Above the offers, it would push them down.
          ListFooterComponent={
            <TradesFooter id={id} recommended={recommended} rules={rules} stop={stop} />
          }
          ListHeaderComponent={
            <>
              <View style={styles.sponsor}>
                <Bling adUnitId="/myteam/trades" customTargeting={{ title: 'trades' }} spon />
              </View>
              {stop ? <Text style={styles.stop}>{stop}</Text> : null}
              {canPropose ? <ProposeTradeButton /> : null}
              {hasFailed ? <LoadFailure onPress={refresh} text="Couldn’t load trades" /> : null}
            </>
          }
          refreshControl={<RefreshControl onRefresh={refresh} refreshing={trades.isRefreshing} />}
          renderItem={({ item }) => (
            <View style={styles.trade}>
              {item.status === 'proposed' ? (
                <ProposedTrade
                  {...shared}
                  isRosterUnknown={!effects[item.tradeId]?.isKnown && !rosters.hasEnded}
                  isStopped={stop !== undefined}
                  trade={item}
                />
              ) : (
                <AcceptedTrade {...shared} trade={item} />
              )}
            </View>
          )}
          renderSectionHeader={({ section }) => (
            <SectionHeader paddingHorizontal={8}>
              <SectionHeaderSubhead>{section.title}</SectionHeaderSubhead>
            </SectionHeader>
          )}
          sections={sections}
          stickySectionHeadersEnabled={false}
        />
      </RowButtons>
    </ScreenContainer>
  )
}

/**
 * The outer wrapper supplies `isFocused`, and `connect` passes it on to the screen together with
 * the store's props.
 */
export const TradesScreen = withNavigationFocus(connector(BaseTradesScreen))

/**
 * The sponsor's row has a fixed height, so it takes up the same space with or without an ad.
 */
const styles = StyleSheet.create({
  column: { ...columnWidth, alignSelf: 'center' },
  gap: { height: 8 },
  stop: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT, padding: 16, textAlign: 'center' },
  trade: { marginHorizontal: 8 },
  sponsor: { alignItems: 'center', height: 46, justifyContent: 'center' },
})
