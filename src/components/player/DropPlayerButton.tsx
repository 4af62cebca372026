import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { showDialog } from '@/platform/views/dialog'
import { Button } from '../button/Button'
import { COLORS } from '../theme/colors'
import { dropFromTeam } from './rosterMoves'

const connector = connect(null, { dropFromTeam })

interface Props {
  readonly playerId: string
  readonly leagueId: string
  /** The team that he leaves. */
  readonly teamId: string
}

export const BaseDropPlayerButton = ({
  dropFromTeam,
  leagueId,
  playerId,
  teamId,
}: Props & ConnectedProps<typeof connector>) => {
  const [isLoading, setLoading] = useState(false)
  const onDropConfirmPress = async () => {
    setLoading(true)
    await dropFromTeam({ leagueId, playerId, teamId })
    setLoading(false)
  }
  const ask = () =>
    showDialog({
      title: 'Are you sure?',
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Yes', onPress: onDropConfirmPress },
      ],
    })
  return (
    <Button
      accessibilityLabel="Drop player"
      activityIndicatorColor={COLORS.WHITE}
      drop
      loading={isLoading}
      onPress={ask}
    />
  )
}

/** Drops a player once the user has said that he is sure. */
export const DropPlayerButton = connector(BaseDropPlayerButton)
