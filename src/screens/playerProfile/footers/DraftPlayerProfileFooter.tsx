import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { BarredMove } from '@/components/player/BarredMove'
import { draftStatus } from '@/domain/constants'
import { getOpenPositions, hasPlaceFor } from '@/domain/draft/places'
import { getDraftPlayerQueue } from '@/domain/draft/selectors'
import { canTakePlayer, takePlayer, toggleQueued } from '@/screens/draft/players/playerMoves'
import type { RootState } from '@/store/types'
import { getDraftButtonText } from './draftTurn'
import { FooterAction, FooterBar, FooterSeparator } from './FooterAction'

interface OwnProps {
  readonly playerId: string
}

const connector = connect(
  ({ draftState }: RootState, { playerId }: OwnProps) => ({
    canTake: canTakePlayer(draftState),
    hasPlace: hasPlaceFor(getOpenPositions(draftState), draftState.players[playerId]),
    isDrafting: draftState.draftStatus === draftStatus.draft,
    isPicked: Boolean(draftState.players[playerId]?.pickId),
    isQueued: getDraftPlayerQueue({ draftState, teamId: draftState.teamId }).includes(playerId),
    turn: getDraftButtonText(draftState),
  }),
  { takePlayer, toggleQueued },
)

/** What can be done with a player while his draft goes on. */
export const BaseDraftPlayerProfileFooter = (
  props: ConnectedProps<typeof connector> & OwnProps,
) => {
  const { canTake, isDrafting, isPicked, isQueued, playerId } = props
  const isBarred = canTake && !isPicked && !props.hasPlace
  return (
    <FooterBar>
      {isDrafting ? (
        <FooterAction caption={isBarred ? 'NO PLACE' : props.turn}>
          {isBarred ? (
            <BarredMove barred="NO_PLACE" />
          ) : (
            <Button
              accessibilityLabel="Draft player"
              add
              disabled={!canTake || isPicked}
              onPress={() => props.takePlayer(playerId)}
            />
          )}
        </FooterAction>
      ) : null}
      {isDrafting && !isPicked ? <FooterSeparator /> : null}
      {isPicked ? null : (
        <FooterAction caption={isQueued ? 'REMOVE FROM QUEUE' : 'ADD TO QUEUE'}>
          <Button
            accessibilityLabel="Queue player"
            on={isQueued}
            onPress={() => props.toggleQueued(playerId)}
            watch
          />
        </FooterAction>
      )}
    </FooterBar>
  )
}

export const DraftPlayerProfileFooter = connector(BaseDraftPlayerProfileFooter)
