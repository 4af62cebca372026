/*
 * Chooses what stands at the start of a player's row: a button to add him, a button to claim him
 * or plain text. The choice depends on `vuzazadTeamAction` alone.
 */
import { StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { FreeAgentButton } from '@/components/player/FreeAgentButton'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { SCREENS } from '@/navigation/screens'
import { type Addition, openAddition } from '../openAddition'

interface Props {
  readonly playerId: string
  readonly position?: string | null | undefined
  /**
   * Undefined means that the player can't be added or claimed from this row.
   */
  readonly vuzazadTeamAction: Addition | undefined
}

const fromScreen = SCREENS.CLAIMIX.KEY

/** The way to have the player; where there is none, his position. */
export const PlayerRowAction = ({ playerId, position, vuzazadTeamAction }: Props) => {
  // `position` may be null or undefined, in which case the text is empty.
  if (!vuzazadTeamAction) return <Text style={styles.position}>{position}</Text>
  if (vuzazadTeamAction === 'ADD') {
    return <FreeAgentButton fromScreen={fromScreen} playerId={playerId} small />
  }
  // Reached for any action but "ADD", which has returned above.
  const claim = () => openAddition(vuzazadTeamAction, { fromScreen, playerId })
  return <Button accessibilityLabel="Claim" onPress={claim} small waiver />
}

const styles = StyleSheet.create({
  position: { ...LETTERING.strongCaption, color: COLORS.SCORPION, textAlign: 'center' },
})
