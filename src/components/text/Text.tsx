import { memo } from 'react'
import { Text as PlatformText, StyleSheet, type TextProps } from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { READABLE } from '../theme/readable'

interface Props extends TextProps {
  /** Android ignores this on texts. Use `accessibilityLiveRegion`. */
  readonly 'aria-live'?: never
  readonly body?: boolean | undefined
  readonly detail?: boolean | undefined
  readonly h2?: boolean | undefined
  readonly h3?: boolean | undefined
  readonly h4?: boolean | undefined
  /** Lets the text grow with the system's font size, so its box must be able to grow, too. */
  readonly sentences?: boolean | undefined
}

/** Follows the system's font size up to this factor. Larger texts wouldn't fit. */
const GROWING = { allowFontScaling: true, maxFontSizeMultiplier: 1.3 }

export const Text = memo((props: Props) => {
  const { body, detail, h2, h3, h4, sentences = body, style, ...rest } = props
  const isLink = typeof rest.onPress === 'function'
  return (
    <PlatformText
      allowFontScaling={allowFontScaling}
      {...(sentences && GROWING)}
      {...(isLink && { accessibilityRole: 'button' })}
      {...rest}
      style={[
        styles.base,
        rest.numberOfLines === 1 && styles.line,
        isLink && styles.link,
        body && styles.body,
        h2 && styles.h2,
        h3 && styles.h3,
        h4 && styles.h4,
        detail && styles.detail,
        style,
      ]}
    />
  )
})

const heading = { color: COLORS.BLACK, fontFamily: FONTS.QUENTA_MEDIUM }

const styles = StyleSheet.create({
  base: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    fontSize: 14,
    lineHeight: 24,
  },
  // Aligns names in right-to-left scripts with the lines above and below.
  line: { textAlign: 'left' },
  link: { color: READABLE.CERULEAN, fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD },
  body: { color: COLORS.BLACK, fontFamily: FONTS.QUENTA_REGULAR, fontSize: 16, lineHeight: 24 },
  h2: { ...heading, fontSize: 20, lineHeight: 32 },
  h3: { ...heading, fontSize: 16, lineHeight: 24 },
  h4: { ...heading, fontSize: 14, lineHeight: 24 },
  detail: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.QUENTA_REGULAR,
    fontSize: 12,
    lineHeight: 16,
  },
})
