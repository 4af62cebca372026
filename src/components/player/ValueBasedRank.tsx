/*
 * Shows a rank, or a dash if there is none, and lays a bright copy of it on top that is normally
 * transparent. After each render an effect compares the time of the last change with the clock
 * and, if that is recent enough, runs the copy's opacity through `FLASH`. The opacity lives in an
 * `Animated.Value`, so the fades themselves need no render.
 */
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { hasMotion } from '@/platform/system/motion'
import { glide } from '@/platform/views/glide'
import { wholeNumber } from '@/util/conversions'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { READABLE } from '../theme/readable'

interface Props {
  readonly valueBasedRank?: number | string | null | undefined
  /** "true" to highlight the rank. */
  readonly valueBasedHighlight?: string | null | undefined
  /** In ms since 1970. */
  readonly valueBasedRankUpdatedAt?: number | string | null | undefined
  readonly playerProps: {
    readonly disabled?: boolean | undefined
    readonly player?: { readonly name?: string | null | undefined } | undefined
  }
}

const FADE_TIME = 600
/** The opacities of the animation: two flashes. */
const FLASH = [1, 0, 1, 0]
/**
 * 4 fades of 600 ms make 2400 ms. It is both the length of the animation and the greatest age of a
 * change that still starts it.
 */
const FLASH_TIME = FLASH.length * FADE_TIME

/**
 * The adaptive rank: how well the player suits the user's team. A highlighted rank flashes after a
 * change.
 */
export const ValueBasedRank = ({
  playerProps,
  valueBasedHighlight,
  valueBasedRank,
  valueBasedRankUpdatedAt,
}: Props) => {
  // The ref keeps one value for the component's whole life. A new one per render would cut the
  // layer off from a running fade.
  const flashLevel = useRef(new Animated.Value(0)).current
  const isHighlighted = valueBasedHighlight === 'true'

  // Runs after each drawing, so a redraw within `FLASH_TIME` restarts the animation.
  const checkAnimation = () => {
    const age = Date.now() - wholeNumber(valueBasedRankUpdatedAt)
    // Written as `!(age < FLASH_TIME)` so that an age of NaN ends here too; `age >= FLASH_TIME`
    // would let it through.
    if (!isHighlighted || !(age < FLASH_TIME) || !hasMotion()) return
    const fades = FLASH.map((toValue) => glide(flashLevel, { duration: FADE_TIME, toValue }))
    // Also stops a fade still running on this value, so the new sequence begins from transparent.
    flashLevel.setValue(0)
    Animated.sequence(fades).start()
  }
  useEffect(checkAnimation)

  // `||` rather than `??`, since 0 also means that there is no rank to show.
  const rank = wholeNumber(valueBasedRank) || '-'
  const label = `${playerProps.player?.name ?? ''} valueBasedRank ${rank}`
  // A disabled player's rank isn't green, yet it can still flash, as the animation checks only the
  // highlight.
  const isGreen = isHighlighted && !playerProps.disabled
  return (
    <>
      <View style={styles.layer}>
        <Text accessibilityLabel={label} style={[styles.rank, isGreen && styles.highlighted]}>
          {rank}
        </Text>
      </View>
      <Animated.View
        aria-hidden
        style={[styles.layer, styles.flash, { opacity: flashLevel }]}
        testID="rankFlash"
      >
        <Text accessibilityLabel={label} style={[styles.rank, styles.flashing]}>
          {rank}
        </Text>
      </Animated.View>
    </>
  )
}

/**
 * Both layers fill the parent and add no size of their own, so the parent must have one.
 */
export const valueBasedRankStyles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  flash: { backgroundColor: COLORS.SPRING_GREEN },
  rank: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.EXO2_BOLD_ITALIC,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  flashing: { color: READABLE.ON_BRIGHT },
  highlighted: { color: READABLE.JADE },
})

const styles = valueBasedRankStyles
