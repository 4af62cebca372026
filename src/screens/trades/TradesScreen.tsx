import { useCallback, useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Bling } from '@/components/ads/Bling'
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
import { FEATURE_TRADE_BUILDER, FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { useLoad } from '@/navigation/useLoad'
import { useNews } from '@/navigation/useRepeatedLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { debounceLeading } from '@/util/debounce'
import { MINUTE } from '@/util/durations'
import { isolateName } from '@/util/isolateName'
import { AcceptedTrade } from './AcceptedTrade'
import { NoTrades } from './NoTrades'
import { ProposedTrade } from './ProposedTrade'
import { ProposeTradeButton } from './ProposeTradeButton'
import { countsFrom } from './RosterBanner'
import { SuggestedTrade } from './SuggestedTrade'
import { TradeRules } from './TradeRules'
import { answerTrade, counterTrade, type TradeAnswer } from './tradeAnswers'
import { loadRosters, loadTrades } from './tradeLoads'
import {
  type AcceptedTradeView,
  createTradesView,
  type ProposedTradeView,
  type TradesView,
} from './tradesView'

const connector = connect(
  () => {
    const getView = createTradesView()
    return (state: RootState) => ({
      rosterChanges: state.teamRosterState.changes?.length ?? 0,
      view: getView(state),
    })
  },
  { answerTrade, counterTrade, loadRosters, loadTrades },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** Answers that change much are asked about first. */
const QUESTIONS = {
  accept: ['Accept Trade', 'accept'],
  approve: ['Approve Trade', 'approve'],
  cancel: ['Cancel Trade', 'cancel'],
} as const

const isAsked = (answer: TradeAnswer): answer is keyof typeof QUESTIONS =>
  Object.hasOwn(QUESTIONS, answer)

type Shown = AcceptedTradeView | ProposedTradeView

/** A trade in words: a line for each team, with what it receives. */
const inWords = ({ sides }: Shown) =>
  sides.map(({ draftPicks, players, teamName }) => {
    const picks = draftPicks.map((pick) => `${pick.headerText} (${isolateName(pick.teamName)})`)
    const gains = [...players.map(({ name }) => name), ...picks]
    return `${isolateName(teamName)} receives ${gains.join(', ') || 'nothing'}`
  })

const askFirst = (
  answer: keyof typeof QUESTIONS,
  trade: Shown,
  room: TradesView['rooms'][string] | undefined,
  goOn: () => void,
) => {
  const [title, deed] = QUESTIONS[answer]
  const begins = answer === 'accept' && room ? [countsFrom(room)] : []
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

const openDrops = (tradeId: string) =>
  debouncedNavigate(NAVIGATORS.ACCEPT_TRADE, {
    screen: SCREENS.ACCEPT_TRADE_WITH_DROP.KEY,
    params: { tradeId },
  })

// An answered trade leaves the list at once, and the next one slides under a double tap.
const onceInAWhile = debounceLeading((answer: () => void) => answer(), 500)

const Gap = () => <View style={styles.gap} />

/** The trade desk: offers of the user's team and to it, and what the league has agreed on. */
export const BaseTradesScreen = ({ isFocused, view, ...props }: Props) => {
  const { hasTrades, hidePlayerRank, id, recommended, rooms, rules, sections, stop } = view
  const { leagueId, teamId } = id
  const isShown = isFocused && leagueId !== ''
  // Whoever has been added or dropped since takes room, or leaves it.
  const freshness = { changes: [props.rosterChanges], maxAge: MINUTE }
  const trades = useLoad(isShown, () => props.loadTrades(id), [leagueId, teamId], {
    ...freshness,
    isKnown: hasTrades,
  })
  // The other manager answers when he likes.
  useNews(isShown && trades.hasEnded, trades.update, [leagueId, teamId])
  const rosters = useLoad(
    isShown,
    (_manner, isAnew) => props.loadRosters(id, isAnew),
    [leagueId, teamId],
    freshness,
  )
  const refresh = () => {
    trades.refresh()
    rosters.refresh()
  }
  const hasFailed = [trades, rosters].some(({ status }) => status === 'failed')

  const [pending, setPending] = useState<TradeAnswer | null>(null)
  const { answerTrade, counterTrade } = props
  // A new function would draw every card anew.
  const act = useCallback(
    (chosen: TradeAnswer | 'counter', trade: Shown) => {
      const { tradeId } = trade
      const ofTeam = { leagueId, teamId, tradeId }
      const room = rooms[tradeId]
      const follow = async (answer: TradeAnswer, outcome: Promise<unknown>) => {
        setPending(answer)
        await outcome
        setPending(null)
      }
      const send = (answer: TradeAnswer) => follow(answer, answerTrade(answer, ofTeam))

      if (chosen === 'counter') {
        if (trade.status === 'proposed') follow('reject', counterTrade(ofTeam, trade.counter))
      } else if (chosen === 'accept' && room?.isTooLate) {
        showDialog({ title: 'Accept Trade', message: countsFrom(room) })
      } else if (chosen === 'accept' && room?.dropCount) openDrops(tradeId)
      else if (isAsked(chosen)) askFirst(chosen, trade, room, () => send(chosen))
      else send(chosen)
    },
    [answerTrade, counterTrade, leagueId, rooms, teamId],
  )
  const onAnswer = useCallback(
    (...answer: Parameters<typeof act>) => onceInAWhile(() => act(...answer)),
    [act],
  )

  if (trades.status === 'loading') return <ScreenContainer loading />
  const isEnabled = (feature: string) => FeatureService.shared.isKeyEnabled(feature)
  const shared = { hidePlayerRank, onAnswer, pending }
  return (
    <ScreenContainer testID="TRADES_SCREEN">
      <SectionList
        contentContainerStyle={styles.column}
        extraData={`${pending} ${rosters.hasEnded}`}
        // The first view waits for no more than a phone shows.
        initialNumToRender={3}
        ItemSeparatorComponent={Gap}
        keyExtractor={({ tradeId }) => tradeId}
        ListEmptyComponent={hasFailed || stop ? null : NoTrades}
        // The coach's suggestion loads late. Above the offers, it would push them down.
        ListFooterComponent={
          <>
            {recommended && !stop && isEnabled(FEATURE_TRADE_MACHINE) ? (
              <SuggestedTrade id={id} key={`${leagueId} ${teamId}`} recommended={recommended} />
            ) : null}
            {rules ? <TradeRules rules={rules} /> : null}
          </>
        }
        ListHeaderComponent={
          <>
            <View style={styles.sponsor}>
              <Bling adUnitId="/myteam/trades" customTargeting={{ title: 'trades' }} spon />
            </View>
            {stop ? <Text style={styles.stop}>{stop}</Text> : null}
            {isEnabled(FEATURE_TRADE_BUILDER) && !stop ? <ProposeTradeButton /> : null}
            {hasFailed ? <LoadFailure onPress={refresh} text="Error loading trades" /> : null}
          </>
        }
        refreshControl={<RefreshControl onRefresh={refresh} refreshing={trades.isRefreshing} />}
        renderItem={({ item }) => (
          <View style={styles.trade}>
            {item.status === 'proposed' ? (
              <ProposedTrade
                {...shared}
                isRoomOpen={!rooms[item.tradeId]?.isKnown && !rosters.hasEnded}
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
    </ScreenContainer>
  )
}

export const TradesScreen = connector(withNavigationFocus(BaseTradesScreen))

const styles = StyleSheet.create({
  column: { ...columnWidth, alignSelf: 'center' },
  gap: { height: 8 },
  stop: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT, padding: 16, textAlign: 'center' },
  trade: { marginHorizontal: 8 },
  sponsor: { alignItems: 'center', height: 46, justifyContent: 'center' },
})
