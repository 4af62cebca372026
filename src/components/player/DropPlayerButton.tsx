/*
 * Hands a drop to `askToDrop` as a callback and shows the button as loading while that callback
 * waits for `dropFromTeam`.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { askToDrop, dropFromTeam } from './rosterMoves'

/**
 * Inside the component the props shadow the imports of the same names, so its calls are dispatched
 * to the store.
 */
const connector = connect(null, { askToDrop, dropFromTeam })

interface Props {
  readonly playerId: string
  readonly leagueId: string
  /** The player's team. */
  readonly teamId: string
}

export const BaseDropPlayerButton = ({
  askToDrop,
  dropFromTeam,
  leagueId,
  playerId,
  teamId,
}: Props & ConnectedProps<typeof connector>) => {
  const [isLoading, setLoading] = useState(false)
  // Runs as the callback, not on the press, so the button isn't loading before that.
  const onDropConfirmPress = async () => {
    setLoading(true)
    await dropFromTeam({ leagueId, playerId, teamId })
    setLoading(false)
  }
  return (
    <Button
      accessibilityLabel="Drop player"
      activityIndicatorColor={COLORS.WHITE}
      drop
      loading={isLoading}
      onPress={() => askToDrop(playerId, onDropConfirmPress)}
    />
  )
}

/** Drops a player after a confirmation. */
export const DropPlayerButton = connector(BaseDropPlayerButton)
