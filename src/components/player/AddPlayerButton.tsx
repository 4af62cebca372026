import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { startAdding } from './rosterMoves'

const connector = connect(null, { startAdding })

interface Props {
  readonly playerId: string
  /** Key of the screen that holds the button. */
  readonly fromScreen?: string | undefined
  readonly small?: boolean | undefined
  /** A wide button with words in place of the green box. */
  readonly text?: boolean | undefined
}

const LABEL = 'Add Player'

export const BaseAddPlayerButton = ({
  fromScreen,
  playerId,
  small,
  startAdding,
  text,
}: Props & ConnectedProps<typeof connector>) => {
  const [isLoading, setLoading] = useState(false)
  const press = async () => {
    const adding = isLoading ? undefined : startAdding({ fromScreen, playerId })
    if (!adding) return
    setLoading(true)
    await adding
    setLoading(false)
  }
  const shared = { accessibilityLabel: LABEL, loading: isLoading, onPress: press }
  return text ? (
    <Button {...shared} activityIndicatorColor={COLORS.BLACK} green>
      {LABEL}
    </Button>
  ) : (
    <Button {...shared} activityIndicatorColor={COLORS.WHITE} add small={small} />
  )
}

/** Adds a free agent at once, or opens the way to claim him or to make room for him. */
export const AddPlayerButton = connector(BaseAddPlayerButton)
