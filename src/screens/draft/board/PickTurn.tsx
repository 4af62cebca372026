/*
 * Chooses one of four looks for a pick that isn't made yet: the user's turn with a button, another
 * team's turn, a count of picks until the user's next one, or nothing. The checks run in that
 * order and the first that fits wins. It keeps no state, as `getBoardRows` has already worked out
 * the values.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'
import { LARGE_TEXT } from './boardSizes'
import type { BoardPick } from './boardView'

interface Props extends Pick<BoardPick, 'onclock' | 'picksAway' | 'selected'> {
  readonly compact?: boolean | undefined
  readonly onSelectedButtonPress: () => void
}

/** Marks the current pick and the user's next one. All other future picks are empty. */
export const PickTurn = (props: Props) => {
  const { compact, onclock, onSelectedButtonPress, picksAway, selected } = props
  const text = [styles.text, !compact && LARGE_TEXT]
  // Must come before the plain `onclock` check, which would also fit the user's own pick and show
  // it without the button.
  if (onclock && selected) {
    return (
      <View style={styles.turn}>
        <Button accessibilityLabel="your turn" add onPress={onSelectedButtonPress} small />
        <Text style={[text, styles.ownTurn]}>YOUR TURN!</Text>
      </View>
    )
  }
  if (onclock) {
    return (
      <View style={styles.turn}>
        <Icon color={COLORS.FUN_GREEN} name={ICON_TYPES.COMBINE} size={24} />
        <Text style={[text, styles.onTheClock]}>ON THE CLOCK</Text>
      </View>
    )
  }
  // Stops at 0 as well as at `undefined`. With pick 2 current and the user's next at 4, the badge
  // says 2 above "Picks away"; at 1 the text is "Pick away".
  if (!picksAway) return null
  return (
    <View style={styles.turn}>
      <View style={styles.badge}>
        <Text style={styles.count}>{picksAway}</Text>
      </View>
      <Text style={text}>{`Pick${picksAway > 1 ? 's' : ''} away`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  turn: { alignItems: 'center', flex: 1, gap: 4, justifyContent: 'center' },
  text: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 10, lineHeight: 12 },
  onTheClock: { color: COLORS.CAMARONE },
  ownTurn: { color: COLORS.BLACK },
  badge: {
    alignItems: 'center',
    backgroundColor: COLORS.CERULEAN,
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    minWidth: 20,
    paddingHorizontal: 4,
  },
  count: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 12,
    lineHeight: 16,
  },
})
