/*
 * Sums up a proposed trade and sends it. Route parameters carry the chosen ids from the earlier
 * steps; the connector turns them into player details and teams for display, and works out
 * separately when the trade would take effect. That second result feeds the counts in the text and
 * blocks sending when it is too late. The ids, the comment and the selected team then make up the
 * proposal.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { LETTERING } from '@/components/theme/lettering'
import { getLeague } from '@/domain/league/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { NAVIGATORS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { countsFrom } from '../RosterBanner'
import { sendProposal } from '../sendProposal'
import { hasRoster } from '../tradeLoads'
import { useComment } from '../useComment'
import { useLastStep } from '../useLastStep'
import { BuilderStep } from './BuilderStep'
import { getTradedPlayers } from './builderView'
import { createBeginView } from './exchangeView'
import { TeamTradeSummary } from './TeamTradeSummary'

const slicesOf = sliceReader('leagueState', 'playerState', 'teamRosterState')

/**
 * Resolves the ids of the route against the store. Ids without player details drop out of the
 * lists, so these can be shorter than the parameters.
 */
const shapeView = (
  id: SelectedId,
  trade: ParamsOf<'trade-review'>,
  slices: ReturnType<typeof slicesOf>,
) => {
  const playersOf = (ids: readonly string[]) => getTradedPlayers(ids, slices.playerState)
  // Without a league both teams are undefined, and their summaries are left out instead of
  // failing.
  const { teams = {} } = getLeague({ ...id, ...slices }) ?? {}
  const offered = playersOf(trade.traderPlayerIds)
  const requested = playersOf(trade.tradeePlayerIds)
  // `isHeld` needs the roster and at least one resolved player on each side. `dropped` has no say
  // in it, because a trade without drops is normal.
  return {
    dropped: playersOf(trade.traderDropPlayerIds),
    id,
    isHeld: hasRoster(id, slices) && offered.length > 0 && requested.length > 0,
    offered,
    other: teams[trade.tradeeTeamId],
    own: teams[id.teamId],
    requested,
  }
}

const connector = connect(
  () => {
    const getBegin = createBeginView()
    const getView = keptView(shapeView)
    // The exchange is seen from the user's team: it gets the tradee's players and gives the
    // trader's.
    return (state: RootState, trade: ParamsOf<'trade-review'>) => ({
      begin: getBegin(state, { gets: trade.tradeePlayerIds, gives: trade.traderPlayerIds }),
      view: getView(getSelectedId(state), trade, slicesOf(state)),
    })
  },
  { sendProposal },
)

type Props = ConnectedProps<typeof connector> & FocusProps & ParamsOf<'trade-review'>

/** Shows what both teams get and give, and sends the proposal with a comment. */
export const BaseTradeReviewScreen = ({ begin, isFocused, view, ...props }: Props) => {
  // The proposal is built from these ids and not from the resolved players in `view`, so a player
  // whose details are absent is still part of what is sent.
  const { tradeePlayerIds, tradeeTeamId, traderDropPlayerIds, traderPlayerIds } = props
  const { dropped, id, offered, other, own, requested } = view
  const [traderComments, setTraderComments] = useComment(NAVIGATORS.TRADE, {
    ...props,
    leagueId: id.leagueId,
  })
  const { isSending, send } = useLastStep(NAVIGATORS.TRADE, () => {
    // League and trader come from the current selection, whereas the partner and the players come
    // from the route.
    const proposal = {
      leagueId: id.leagueId,
      // Draft picks are only traded through `ProposeTradeStackNavigator`.
      tradeeDraftPicks: [],
      tradeePlayerIds,
      tradeeTeamId,
      traderComments,
      traderDraftPicks: [],
      traderDropPlayerIds,
      traderPlayerIds,
      traderTeamId: id.teamId,
    }
    // The result goes back to `useLastStep`, which also supplies the `isSending` that disables the
    // button during a send.
    return props.sendProposal(proposal, 'Trade Proposed')
  })

  // Dropped players are listed among those the user's team gives up, but not among those the other
  // team receives. If Lane is traded and West dropped, the first summary shows both as leaving and
  // the second shows Lane alone as arriving.
  return (
    <BuilderStep
      avoidKeyboard
      footer={
        <Button
          accessibilityHint="Send proposal"
          accessibilityLabel="Continue"
          disabled={isSending || begin.isTooLate}
          loading={isSending}
          onPress={send}
          primary
        >
          Send Proposal
        </Button>
      }
      isFocused={isFocused}
      text={`Make sure the details of your trade are correct. ${countsFrom(begin)}`}
      title="Review Proposal"
      tradeeTeamId={tradeeTeamId}
      view={view}
    >
      <View style={styles.column}>
        <Card>
          <View style={styles.card}>
            {own ? (
              <TeamTradeSummary
                offeredPlayers={[...offered, ...dropped]}
                receivedPlayers={requested}
                team={own}
              />
            ) : null}
            {other ? (
              <TeamTradeSummary offeredPlayers={requested} receivedPlayers={offered} team={other} />
            ) : null}
            <View>
              <Text style={styles.label}>Add A Comment</Text>
              <TextInput
                accessibilityLabel="Comment"
                onChangeText={setTraderComments}
                returnKeyType="done"
                value={traderComments}
              />
            </View>
          </View>
        </Card>
      </View>
    </BuilderStep>
  )
}

export const TradeReviewScreen = withNavigationFocus(connector(BaseTradeReviewScreen))

const styles = StyleSheet.create({
  column: flowColumn,
  card: { gap: 16, padding: 16 },
  label: { ...LETTERING.strongCaption, marginBottom: 8 },
})
