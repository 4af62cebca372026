import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ReactNode } from 'react'
import { Image, View } from 'react-native'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HomeButton } from '@/components/header/HomeButton'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_COLOR_LIGHT,
  navigationStyles,
} from '@/components/header/navigationStyles'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { VeloraWordmark } from '@/components/velora/VeloraWordmark'
import { NavigationService } from '@/navigation/NavigationService'
import { TABS, VELORA_TABS } from '@/navigation/navigators'
import { firstScreenIn, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'

/** Title of a premium tool, with Velora's emblem. */
const VeloraTitle = ({ children }: { readonly children: string }) => (
  <View style={navigationStyles.headerImageContainer}>
    <Image
      source={require('../../../assets/images/velora-emblem.png')}
      style={navigationStyles.veloraPavix}
    />
    <Text numberOfLines={1} style={navigationStyles.veloraTitle}>
      {children}
    </Text>
  </View>
)

const leaving = {
  accessibilityHint: 'Navigate to the previous screen',
  onPress: () => NavigationService.goBack(),
}

/** The same button for light and for dark headers. */
const forHeaders = (draw: (color: string) => ReactNode) => ({
  light: () => draw(HEADER_ICON_COLOR_DARK),
  dark: () => draw(HEADER_ICON_COLOR_LIGHT),
})

const close = forHeaders((color) => (
  <HeaderButton
    {...leaving}
    accessibilityLabel="Close"
    color={color}
    icon={ICON_TYPES.VUZAZAD_CLOSE}
  />
))
const back = forHeaders((color) => (
  <HeaderButton
    {...leaving}
    accessibilityLabel="Go Back"
    color={color}
    icon={ICON_TYPES.CHEVRON_LEFT}
  />
))
const home = forHeaders((color) => <HomeButton color={color} />)

const backBlack = () => (
  <HeaderButton
    {...leaving}
    accessibilityLabel="Close"
    color={COLORS.BLACK}
    dark
    icon={ICON_TYPES.CHEVRON_LEFT}
  />
)

const noButton = () => null

const header = (...[top, bar]: Parameters<typeof stackHeader>): StackNavigationOptions => ({
  ...stackHeader(top, bar),
  headerLeft: noButton,
  headerShown: true,
})

/** The header of a flow until the app has started. After that, the flow has its own. */
export const waitingHeader = (top: number) => ({ ...header(top), headerLeft: back.light })

/**
 * The header of the tabs until the app has started. It looks like the one that `tab` has for
 * `screen`, which replaces it.
 */
export const waitingTabHeader = (top: number, tab = '', screen = '') => {
  const premium = VELORA_TABS.includes(tab)
  const isFirst = !screen || TABS.some((name) => name === tab && firstScreenIn(name) === screen)
  return {
    ...header(top, { premium }),
    headerLeft: (isFirst ? home : back)[premium ? 'dark' : 'light'],
    title: isFirst ? '' : titleOfRoute({ name: screen }),
  }
}

const lightTitle = { headerTitleStyle: navigationStyles.headerTitleLight }

/** Route → header, for routes without a header of their own. `top` is the status bar's height. */
export const ROOT_HEADERS: Readonly<Record<string, (top: number) => StackNavigationOptions>> = {
  // The title and the button are dark, because white would be too pale on this background.
  [SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY]: (top) => ({
    ...header(top),
    headerRight: close.light,
  }),
  [SCREENS.COMPARE_PLAYERS.KEY]: (top) => ({ ...header(top), headerRight: close.light }),
  [SCREENS.FAN_LEAGUES_FILTERS.KEY]: (top) => ({ ...header(top), headerRight: close.light }),
  [SCREENS.LIVE_DRAFT_LOBBY.KEY]: (top) => ({ ...header(top), headerLeft: back.light }),
  [SCREENS.PHOTO_EDITOR.KEY]: (top) => ({
    ...header(top, { dark: true }),
    headerRight: close.dark,
    headerStyle: navigationStyles.headerDark,
  }),
  [SCREENS.CLAIMIX.KEY]: (top) => ({
    ...header(top, { premium: true }),
    headerRight: close.dark,
    headerTitle: VeloraWordmark,
  }),
  [SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY]: (top) => ({
    ...header(top),
    headerRight: close.light,
  }),
  [SCREENS.TRADE_ANALYZER.KEY]: (top) => ({
    ...header(top, { backgroundColor: COLORS.WHITE }),
    headerLeft: backBlack,
    headerTitle: VeloraTitle,
  }),
  [SCREENS.WEB_VIEW.KEY]: (top) => ({ ...header(top), ...lightTitle, headerLeft: backBlack }),
}
