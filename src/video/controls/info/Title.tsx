import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { isTablet } from '@/platform/system/device'
import { isolateName } from '@/util/isolateName'
import type { PlayerState } from '../../framework/playerState'

interface Props extends Partial<Pick<PlayerState, 'chromecastStatus' | 'fullscreen'>> {
  readonly dockable?: boolean | undefined
  readonly isSmallContainer?: boolean | undefined
  readonly title?: string | null | undefined
}

/** What plays, in the upper left corner, and on which other screen. */
export const Title = (props: Props) => {
  const { chromecastStatus, dockable, fullscreen, isSmallContainer, title } = props
  const receiver = chromecastStatus?.connected && chromecastStatus.friendlyName
  const isBesideDock = dockable && (isTablet() || !fullscreen)
  return (
    <View style={[styles.block, isBesideDock && styles.besideDock]}>
      {title ? (
        <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {receiver ? (
        <Text numberOfLines={1} style={[styles.receiver, isSmallContainer && styles.small]}>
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

const styles = StyleSheet.create({
  besideDock: { left: 56 },
  block: {
    justifyContent: 'center',
    left: 16,
    // In line with the buttons at the other end.
    minHeight: 56,
    overflow: 'hidden',
    position: 'absolute',
    width: '60%',
  },
  receiver: { ...text, fontFamily: THEME_FONTS.QUENTASANS_MEDIUMITALIC, marginTop: 3 },
  small: { fontSize: 12 },
  title: text,
})
