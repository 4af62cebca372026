import type { PropsWithChildren, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, type ImageProps } from '../image/Image'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props extends Pick<ImageProps, 'accessibilityLabel' | 'resizeMode' | 'source'> {
  /** Diameter of the circle. */
  readonly size?: number | undefined
  /** Size of the picture inside the circle. Default: `size`. */
  readonly imageSize?: number | undefined
  readonly backgroundColor?: string | undefined
  /** Lets the top of the picture, a player's head, extend beyond the circle. */
  readonly layered?: boolean | undefined
  /** Drawn below the circle. */
  readonly backdrop?: ReactNode
  readonly style?: StyleProp<ViewStyle>
}

const OVERHANG = 4

export const avatarBackground = rgba(COLORS.BLACK, 0.16)

/** The round picture of a team, a manager or a player. Its children are badges on it. */
export const Avatar = (props: PropsWithChildren<Props>) => {
  const { backdrop, backgroundColor = avatarBackground, children, layered, size = 40 } = props
  const { accessibilityLabel, imageSize = size, resizeMode, source, style } = props
  const picture = { accessibilityLabel, resizeMode, source }
  const radius = size / 2
  const circle = { backgroundColor, borderRadius: radius, height: size, width: size }
  if (!layered) {
    return (
      <View style={[styles.avatar, styles.plain, style]} testID="avatar">
        {backdrop}
        <View style={[styles.circle, circle]}>
          <Image {...picture} style={{ height: imageSize, width: imageSize }} />
        </View>
        {children}
      </View>
    )
  }
  const standing = {
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    height: size + OVERHANG,
    width: size,
  }
  return (
    <View style={[styles.avatar, style]} testID="avatar">
      {backdrop}
      <View style={circle} />
      <Image {...picture} style={[styles.standing, standing]} />
      {children}
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  avatar: centred,
  circle: { ...centred, overflow: 'hidden' },
  plain: { marginBottom: 4 },
  standing: { position: 'absolute', top: -OVERHANG },
})
