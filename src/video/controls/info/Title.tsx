/*
 * Draws up to two texts in a block: the title, and below it the receiver's name while a cast
 * session is connected. Either can be missing, and the block keeps its place in the row even if
 * both are. The flags only change margins, line counts and font sizes; the caller's `style` comes
 * last and can override the block's own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { isTablet } from '@/platform/system/device'
import { isolateName } from '@/util/isolateName'
import type { PlayerState } from '../../framework/playerState'
import { perfectSize } from '../television/perfectSize'

interface Props extends Partial<Pick<PlayerState, 'chromecastStatus' | 'fullscreen'>> {
  readonly dockable?: boolean | undefined
  readonly isForTelevision?: boolean | undefined
  readonly isOneLine?: boolean | undefined
  readonly isSmallContainer?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>
  readonly title?: string | null | undefined
}

/** The video's title and, while casting, the name of the television that plays it. */
export const Title = (props: Props) => {
  const {
    chromecastStatus,
    dockable,
    fullscreen,
    isForTelevision,
    isOneLine,
    isSmallContainer,
    style,
    title,
  } = props
  // Holds the name only if connected and not empty; otherwise it is falsy, which drops the second
  // text and lets the title use two lines unless `isOneLine` is set.
  const receiver = chromecastStatus?.connected && chromecastStatus.friendlyName
  // A phone in fullscreen gets no margin for the dock, while a tablet keeps it in fullscreen too.
  const isBesideDock = !isForTelevision && dockable && (isTablet() || !fullscreen)
  return (
    <View style={[styles.block, isBesideDock && styles.besideDock, style]}>
      {title ? (
        <Text
          accessibilityRole="header"
          numberOfLines={receiver || isOneLine ? 1 : 2}
          style={[styles.title, isForTelevision && styles.large]}
        >
          {title}
        </Text>
      ) : null}
      {receiver ? (
        <Text
          numberOfLines={1}
          style={[
            styles.receiver,
            isSmallContainer && styles.small,
            isForTelevision && styles.large,
          ]}
        >
          {`Playing on ${isolateName(receiver)}`}
        </Text>
      ) : null}
    </View>
  )
}

const text = {
  color: THEME_COLORS.WHITE,
  fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
  fontSize: 14,
  lineHeight: 18,
}

/**
 * `large` follows `small` in the style list, so a television's size wins. With a receiver, a
 * two-line title would need 18 + 18 + 3 + 18 = 57, more than the minimum height of 56.
 */
const styles = StyleSheet.create({
  besideDock: { marginLeft: 40 },
  // `minHeight`: as high as the row's buttons.
  block: { justifyContent: 'center', marginRight: 8, minHeight: 56, overflow: 'hidden' },
  large: { fontSize: perfectSize(40), lineHeight: perfectSize(52) },
  receiver: { ...text, fontFamily: THEME_FONTS.QUENTASANS_MEDIUMITALIC, marginTop: 3 },
  small: { fontSize: 12 },
  title: text,
})
