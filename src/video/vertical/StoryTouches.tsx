import { useRef, useState } from 'react'
import { PanResponder, Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

interface Props {
  readonly isPaused: boolean
  readonly onClose: () => void
  readonly onSkip: (forward: boolean) => void
  readonly onSwipe: (forward: boolean) => void
  readonly onTogglePlaying: () => void
}

/** In points: a swipe starts after `BEGINNING` and counts from `SWIPE` on. */
const BEGINNING = 12
const SWIPE = 56

/**
 * Taps at the sides move to the previous or next story; a tap in the middle pauses or plays.
 * Swipes sideways move to another group of stories; a swipe down closes the stories.
 */
export const StoryTouches = (props: Props) => {
  const { isPaused, onSkip, onTogglePlaying } = props
  const latest = useRef(props)
  latest.current = props
  const isSwiping = useRef(false)

  const [{ panHandlers }] = useState(() => {
    // At the end of a swipe a mouse also clicks, which must not count.
    const end = () => {
      setTimeout(() => {
        isSwiping.current = false
      })
    }
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.hypot(dx, dy) > BEGINNING,
      onPanResponderGrant: () => {
        isSwiping.current = true
      },
      onPanResponderRelease: (_event, { dx, dy }) => {
        const { onClose, onSwipe } = latest.current
        end()
        if (Math.abs(dx) > Math.max(SWIPE, Math.abs(dy))) onSwipe(dx < 0)
        else if (dy > SWIPE) onClose()
      },
      onPanResponderTerminate: end,
    })
  })

  const areas = [
    { label: 'Previous story', onPress: () => onSkip(false) },
    { label: isPaused ? 'Play' : 'Pause', onPress: onTogglePlaying },
    { label: 'Next story', onPress: () => onSkip(true) },
  ]
  return (
    <View style={styles.touches} {...panHandlers}>
      {areas.map(({ label, onPress }, place) => (
        <Pressable
          accessibilityLabel={label}
          accessibilityRole="button"
          // biome-ignore lint/suspicious/noArrayIndexKey: the areas keep their order.
          key={place}
          onPress={() => {
            if (!isSwiping.current) onPress()
          }}
          style={styles.area}
        />
      ))}
      {isPaused ? (
        <View pointerEvents="none" style={styles.paused}>
          <View style={styles.sign}>
            <Icon color={COLORS.WHITE} name={ICON_TYPES.PLAY} size={48} />
          </View>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  touches: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  area: { flex: 1 },
  sign: { backgroundColor: rgba(COLORS.BLACK, 0.56), borderRadius: 40, padding: 16 },
  paused: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
