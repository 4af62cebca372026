import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { canBeChosen } from '@/domain/roster/rosterRows'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import type { RootState } from '@/store/types'
import { countsFrom } from '../RosterBanner'
import { createRoomView } from '../tradeTeams'
import { BuilderStep } from './BuilderStep'
import { createBuilderView } from './builderView'
import { TeamColumn } from './TeamColumn'

const connector = connect(() => {
  const getRoom = createRoomView()
  const getView = createBuilderView()
  return (state: RootState, { tradeePlayerIds, traderPlayerIds }: ParamsOf<'trade-drop'>) => ({
    room: getRoom(state, { gets: tradeePlayerIds, gives: traderPlayerIds }),
    view: getView(state),
  })
})

type Props = ConnectedProps<typeof connector> & ParamsOf<'trade-drop'> & FocusProps

/** Asks whom the team drops to make room for the players whom it gets. */
export const BaseTradeDropScreen = ({ isFocused, room, view, ...exchange }: Props) => {
  const { tradeePlayerIds, tradeeTeamId, traderPlayerIds } = exchange
  const { id, own } = view
  const { dropCount: count, rows } = room
  const [ticked, setTicked] = useState<readonly string[]>([])
  const dropIds = ticked.filter((playerId) => canBeChosen(rows, playerId))
  const candidates = own?.players.filter(({ playerId }) => canBeChosen(rows, playerId))
  const review = () =>
    debouncedNavigate(SCREENS.TRADE_REVIEW.KEY, {
      tradeePlayerIds,
      tradeeTeamId,
      traderDropPlayerIds: dropIds,
      traderPlayerIds,
    })
  const players = count === 1 ? '1 player' : `${count} players`
  return (
    <BuilderStep
      footer={
        <Button
          accessibilityHint="Continue to review trade proposal"
          accessibilityLabel="Continue"
          disabled={dropIds.length !== count}
          onPress={review}
          primary
        >
          Review Trade Proposal
        </Button>
      }
      isFocused={isFocused}
      text={`This move will put you over the roster limit. Select ${players} to drop. ${countsFrom(room)}`}
      title="Drop Players"
      tradeeTeamId={tradeeTeamId}
      view={view}
    >
      {own && candidates ? (
        <View style={styles.team}>
          <TeamColumn
            onPlayerSelectionChange={setTicked}
            players={candidates}
            playersSelected={dropIds}
            season={id.season}
            team={own.team}
          />
        </View>
      ) : null}
    </BuilderStep>
  )
}

export const TradeDropScreen = connector(withNavigationFocus(BaseTradeDropScreen))

const styles = StyleSheet.create({ team: flowColumn })
