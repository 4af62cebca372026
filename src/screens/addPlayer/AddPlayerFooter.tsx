import { StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { getWaiverEndDateText } from '@/domain/waiver/waiverEnd'
import type { AddPlayerView } from './addPlayerView'

interface Props extends Pick<AddPlayerView, 'waiverEndDate'> {
  /**
   * The number of selected drops; a free place on the roster counts as one. For a player on
   * waivers, each makes a separate claim.
   */
  readonly count: number
  readonly isSending: boolean
  readonly onSubmit: () => void
}

const labelOf = ({ count, isSending, waiverEndDate }: Props) => {
  if (isSending) return 'Processing...'
  if (!waiverEndDate) return 'Add Player'
  return count > 1 ? `Add ${count} Waiver Claims` : 'Add Waiver Claim'
}

/** The button that adds or claims the player, with the end of the waivers above it. */
export const AddPlayerFooter = (props: Props) => {
  const { count, isSending, onSubmit, waiverEndDate } = props
  const label = labelOf(props)
  return (
    <>
      {waiverEndDate ? (
        <Text style={styles.pending}>{getWaiverEndDateText(waiverEndDate)}</Text>
      ) : null}
      <Button
        accessibilityLabel={label}
        disabled={isSending || count === 0}
        onPress={onSubmit}
        primary
      >
        {label}
      </Button>
    </>
  )
}

const styles = StyleSheet.create({
  pending: { ...LETTERING.text, paddingBottom: 8, textAlign: 'center' },
})
