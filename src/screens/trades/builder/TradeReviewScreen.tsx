import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { LETTERING } from '@/components/theme/lettering'
import { NAVIGATORS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { countsFrom } from '../RosterBanner'
import { sendProposal } from '../sendProposal'
import { createBeginView } from '../tradeTeams'
import { useComment } from '../useComment'
import { useLastStep } from '../useLastStep'
import { BuilderStep } from './BuilderStep'
import { createBuilderView, getTradedPlayers } from './builderView'
import { TeamTradeSummary } from './TeamTradeSummary'

const playersOf = (trade: ParamsOf<'trade-review'>, playerState: RootState['playerState']) => ({
  dropped: getTradedPlayers(trade.traderDropPlayerIds, playerState),
  offered: getTradedPlayers(trade.traderPlayerIds, playerState),
  requested: getTradedPlayers(trade.tradeePlayerIds, playerState),
})

const connector = connect(
  () => {
    const getPlayers = keptView(playersOf)
    const getRoom = createBeginView()
    const getView = createBuilderView()
    return (state: RootState, own: ParamsOf<'trade-review'>) => ({
      players: getPlayers(own, state.playerState),
      room: getRoom(state, { gets: own.tradeePlayerIds, gives: own.traderPlayerIds }),
      view: getView(state),
    })
  },
  { sendProposal },
)

type Props = ConnectedProps<typeof connector> & FocusProps & ParamsOf<'trade-review'>

/** Shows what both teams get and give, and sends the proposal with a word to the other manager. */
export const BaseTradeReviewScreen = ({ isFocused, players, room, view, ...props }: Props) => {
  const { tradeePlayerIds, tradeeTeamId, traderDropPlayerIds, traderPlayerIds } = props
  const [traderComments, setTraderComments] = useComment(NAVIGATORS.TRADE)
  const { id, others, own } = view
  const { isSending, send } = useLastStep(NAVIGATORS.TRADE, () => {
    const proposal = {
      leagueId: id.leagueId,
      // Picks are traded step by step alone.
      tradeeDraftPicks: [],
      tradeePlayerIds,
      tradeeTeamId,
      traderComments,
      traderDraftPicks: [],
      traderDropPlayerIds,
      traderPlayerIds,
      traderTeamId: id.teamId,
    }
    return props.sendProposal(proposal, 'Trade Proposed')
  })

  const other = others.find(({ team }) => team.id === tradeeTeamId)
  const { dropped, offered, requested } = players
  return (
    <BuilderStep
      avoidKeyboard
      footer={
        <Button
          accessibilityHint="Send proposal"
          accessibilityLabel="Continue"
          disabled={isSending || room.isTooLate}
          onPress={send}
          primary
        >
          Send Proposal
        </Button>
      }
      isFocused={isFocused}
      text={`Make sure the details of your trade are correct. ${countsFrom(room)}`}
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
                team={own.team}
              />
            ) : null}
            {other ? (
              <TeamTradeSummary
                offeredPlayers={requested}
                receivedPlayers={offered}
                team={other.team}
              />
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

export const TradeReviewScreen = connector(withNavigationFocus(BaseTradeReviewScreen))

const styles = StyleSheet.create({
  column: flowColumn,
  card: { gap: 16, padding: 16 },
  label: { ...LETTERING.strongCaption, marginBottom: 8 },
})
