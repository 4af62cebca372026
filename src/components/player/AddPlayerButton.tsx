import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { startAdding } from './rosterMoves'

const connector = connect(null, { startAdding })

interface Props {
  readonly playerId: string
  /** Key of the screen with the button. */
  readonly fromScreen?: string | undefined
  readonly small?: boolean | undefined
  /** Shows a wide button with text instead of a square one with an icon. */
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

/** Adds a free agent. If a claim or a drop is needed, it opens the screen for that. */
export const AddPlayerButton = connector(BaseAddPlayerButton)
