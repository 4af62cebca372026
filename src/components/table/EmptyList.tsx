/*
 * Stacks a picture or an icon above a header and a text, all centred. A `picture` takes
 * precedence, and the icon's props then have no effect. The two text elements are rendered even if
 * their strings are missing.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '../icons/Icon'
import { Image } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { FAINT } from './tableStyles'

interface Props {
  readonly header?: string | undefined
  readonly body?: string | undefined
  readonly iconName?: string | undefined
  /**
   * The icon's box is 118 points wide and high. With the border of 6 on each side, 118 - 12 = 106
   * remain, enough for the default of 80. A larger icon needs a larger box.
   */
  readonly iconSize?: number | undefined
  readonly iconColor?: string | undefined
  readonly iconBorder?: boolean | undefined
  /** A drawing of the app, 180 points wide and 120 high, instead of an icon. */
  readonly picture?: number | undefined
}

/** Shown in place of an empty list. */
export const EmptyList = ({
  body,
  header,
  iconBorder = false,
  iconColor = COLORS.SCORPION,
  iconName = '',
  iconSize = 80,
  picture,
}: Props) => (
  <View style={emptyListStyles.container}>
    {picture ? (
      <Image source={picture} style={emptyListStyles.picture} />
    ) : (
      <View style={[emptyListStyles.icon, iconBorder && emptyListStyles.iconBorder]}>
        <Icon color={iconColor} name={iconName} size={iconSize} />
      </View>
    )}
    <View style={emptyListStyles.text}>
      <Text style={emptyListStyles.header}>{header}</Text>
      <Text style={emptyListStyles.body}>{body}</Text>
    </View>
  </View>
)

/**
 * `icon` keeps its size with or without the border, because React Native counts borders as part of
 * the width and height.
 */
export const emptyListStyles = StyleSheet.create({
  container: { alignItems: 'center', paddingVertical: 24 },
  icon: { alignItems: 'center', height: 118, justifyContent: 'center', width: 118 },
  iconBorder: { borderColor: FAINT, borderRadius: 16, borderWidth: 6 },
  picture: { height: 120, width: 180 },
  text: { maxWidth: 296 },
  header: {
    ...LETTERING.title,
    color: COLORS.SCORPION,
    letterSpacing: 0.72,
    paddingVertical: 16,
    textAlign: 'center',
  },
  body: {
    ...LETTERING.text,
    color: COLORS.SCORPION,
    letterSpacing: 1,
    textAlign: 'center',
  },
})
