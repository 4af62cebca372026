/*
 * Draws the draft and queue buttons for one player in the draft room. The connector reduces the
 * draft's state to a few values for this player, and the component decides from them which buttons
 * appear and whether they work. Presses go to `takePlayer` and `toggleQueued`.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { BarredMove } from '@/components/player/BarredMove'
import { draftStatus } from '@/domain/constants'
import { getOpenPositions, hasPlaceFor } from '@/domain/draft/places'
import { getDraftPlayerQueue, getPicksAway, isSalaryCapDraft } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import {
  canTakePlayer,
  getChosenId,
  getOwnTurn,
  takePlayer,
  toggleQueued,
} from '@/screens/draft/players/playerMoves'
import type { RootState } from '@/store/types'
import { FooterAction, FooterBar, FooterSeparator } from './FooterAction'

/** The text below the draft button: its action, or the number of picks until the user's turn. */
const getDraftButtonText = (draftState: DraftState) => {
  // The caption is an action only if the user can take a player now; the draft's format decides
  // which one.
  if (canTakePlayer(draftState)) {
    return isSalaryCapDraft(draftState) ? 'NOMINATE PLAYER' : 'DRAFT PLAYER'
  }
  // An away count of 3 gives 'YOU ARE 3 PICKS AWAY' and 1 gives 'YOU ARE 1 PICK AWAY'. With zero
  // or no count the caption is empty.
  const away = getPicksAway({ draftState, teamId: draftState.teamId })
  return away ? `YOU ARE ${away} PICK${away === 1 ? '' : 'S'} AWAY` : ''
}

interface OwnProps {
  readonly playerId: string
}

/**
 * Runs on each change of the store. The component redraws only if one of these results differs,
 * which is why the caption is worked out here and the whole draft isn't passed on.
 */
const connector = connect(
  ({ draftState }: RootState, { playerId }: OwnProps) => ({
    chosenId: getChosenId(draftState),
    hasPlace: hasPlaceFor(getOpenPositions(draftState), draftState.players[playerId]),
    isDrafting: draftState.draftStatus === draftStatus.draft,
    isPicked: Boolean(draftState.players[playerId]?.pickId),
    isQueued: getDraftPlayerQueue({ draftState, teamId: draftState.teamId }).includes(playerId),
    ownTurn: getOwnTurn(draftState),
    turn: getDraftButtonText(draftState),
  }),
  { takePlayer, toggleQueued },
)

/** The buttons of a profile in the draft room. */
export const BaseDraftPlayerProfileFooter = (
  props: ConnectedProps<typeof connector> & OwnProps,
) => {
  const { chosenId, isDrafting, isPicked, isQueued, ownTurn, playerId } = props
  // Lack of room matters only on the user's own turn. A player who is already picked isn't barred,
  // but gets the disabled draft button.
  const isBarred = ownTurn && !isPicked && !props.hasPlace
  // A pending choice of any player disables the button on every profile, but only the chosen
  // player's shows it as loading. With `chosenId` 'b', the profile of 'a' is disabled without a
  // spinner. The queue button doesn't need a running draft, only an unpicked player, and the
  // separator appears only when both buttons do.
  return (
    <FooterBar>
      {isDrafting ? (
        <FooterAction caption={isBarred ? 'NO ROOM' : props.turn}>
          {isBarred ? (
            <BarredMove barred="NO_PLACE" />
          ) : (
            <Button
              accessibilityLabel="Draft player"
              add
              disabled={!ownTurn || isPicked || chosenId !== undefined}
              loading={chosenId === playerId}
              onPress={() => props.takePlayer(playerId, ownTurn)}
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
