import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { cardColumn } from '@/components/card/cardColumn'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { LETTERING } from '@/components/theme/lettering'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { useStillWanted } from '@/navigation/useStillWanted'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { BuilderStep } from './BuilderStep'
import { createBuilderView, getTradedPlayers } from './builderView'
import { sendProposal } from './sendProposal'
import { TeamTradeSummary } from './TeamTradeSummary'
import type { Trade } from './tradeRoutes'

const connector = connect(
  () => {
    const getView = createBuilderView()
    return (state: RootState) => ({ playerState: state.playerState, view: getView(state) })
  },
  { sendProposal },
)

type Props = ConnectedProps<typeof connector> & FocusProps & Trade

/** Shows what both teams get and give, and sends the proposal with a word to the other manager. */
export const BaseTradeReviewScreen = ({ isFocused, playerState, view, ...props }: Props) => {
  const { tradeePlayerIds, tradeeTeamId, traderDropPlayerIds, traderPlayerIds } = props
  const [traderComments, setTraderComments] = useState('')
  const [isSending, setSending] = useState(false)
  const ask = useStillWanted()

  const send = async () => {
    const isWanted = ask()
    setSending(true)
    const isDone = await props.sendProposal({
      traderComments,
      tradeePlayerIds,
      tradeeTeamId,
      traderDropPlayerIds,
      traderPlayerIds,
    })
    // Whoever has left the builder meanwhile may have begun another trade.
    if (!isWanted()) return
    if (isDone) NavigationService.goBack(NAVIGATORS.TRADE)
    else setSending(false)
  }

  const { others, own } = view
  const other = others.find(({ team }) => team.id === tradeeTeamId)
  const offered = getTradedPlayers(traderPlayerIds, playerState)
  const requested = getTradedPlayers(tradeePlayerIds, playerState)
  const dropped = getTradedPlayers(traderDropPlayerIds, playerState)
  return (
    <BuilderStep
      avoidKeyboard
      footer={
        <Button
          accessibilityHint="Send proposal"
          accessibilityLabel="Continue"
          disabled={isSending}
          onPress={send}
          primary
        >
          Send Proposal
        </Button>
      }
      isFocused={isFocused}
      text="Make sure the details of your trade are correct."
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
  column: { ...cardColumn, paddingBottom: 16 },
  card: { gap: 16, padding: 16 },
  label: { ...LETTERING.strongCaption, marginBottom: 8 },
})
