/*
 * Draws a header's background, colours the status bar to match, and lays out the children in an
 * inner container.
 */
import type { PropsWithChildren } from 'react'
import { StatusBar, View } from 'react-native'
import { COLORS } from '../theme/colors'
import { navBarStyles } from './headerStyles'

interface Props {
  readonly dark?: boolean | undefined
  readonly premium?: boolean | undefined
  readonly backgroundColor?: string | undefined
}

/**
 * The order of these checks mirrors the style list in `NavBar`, where later entries win: an own
 * colour beats premium, which beats dark. With `dark` and `premium` both set, both places give
 * MIDNIGHT. A change to one order needs the same change in the other.
 */
const statusBarColor = ({ dark, premium, backgroundColor }: Props) => {
  if (backgroundColor) return backgroundColor
  if (premium) return COLORS.MIDNIGHT
  return dark ? COLORS.BLACK : COLORS.CERULEAN
}

/** The coloured background of a header. */
export const NavBar = ({ children, ...look }: PropsWithChildren<Props>) => (
  <View
    style={[
      navBarStyles.container,
      look.dark && navBarStyles.containerDark,
      look.premium && navBarStyles.containerPremium,
      look.backgroundColor
        ? [navBarStyles.containerColored, { backgroundColor: look.backgroundColor }]
        : null,
    ]}
  >
    <StatusBar
      backgroundColor={statusBarColor(look)}
      barStyle={look.backgroundColor === COLORS.WHITE ? 'dark-content' : 'light-content'}
    />
    <View style={navBarStyles.childrenContainer}>{children}</View>
  </View>
)
