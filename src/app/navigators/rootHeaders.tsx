import type { StackNavigationOptions } from '@react-navigation/stack'
import { Image, View } from 'react-native'
import { HeaderButton } from '@/components/header/HeaderButton'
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

const close = (color: string) => () => (
  <HeaderButton
    {...leaving}
    accessibilityLabel="Close"
    color={color}
    icon={ICON_TYPES.VUZAZAD_CLOSE}
  />
)

const closeDark = close(HEADER_ICON_COLOR_DARK)
const closeLight = close(HEADER_ICON_COLOR_LIGHT)

const back = (color: string) => () => (
  <HeaderButton
    {...leaving}
    accessibilityLabel="Go Back"
    color={color}
    icon={ICON_TYPES.CHEVRON_LEFT}
  />
)

const backDark = back(HEADER_ICON_COLOR_DARK)
const backLight = back(HEADER_ICON_COLOR_LIGHT)

const home = (color: string) => () => (
  <HeaderButton
    accessibilityHint="Navigates to the Home Screen"
    accessibilityLabel="Navigate Home"
    color={color}
    icon={ICON_TYPES.VUZAZAD_HOME}
    onPress={() => NavigationService.navigate(SCREENS.HOME.KEY)}
  />
)

const homeDark = home(HEADER_ICON_COLOR_DARK)
const homeLight = home(HEADER_ICON_COLOR_LIGHT)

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
export const waitingHeader = (top: number) => ({ ...header(top), headerLeft: backDark })

/**
 * The header of the tabs until the app has started. It looks like the one that `tab` has for
 * `screen`, which replaces it.
 */
export const waitingTabHeader = (top: number, tab = '', screen = '') => {
  const premium = VELORA_TABS.includes(tab)
  const isFirst = !screen || TABS.some((name) => name === tab && firstScreenIn(name) === screen)
  const [toHome, goBack] = premium ? [homeLight, backLight] : [homeDark, backDark]
  return {
    ...header(top, { premium }),
    headerLeft: isFirst ? toHome : goBack,
    title: isFirst ? '' : titleOfRoute({ name: screen }),
  }
}

const lightTitle = { headerTitleStyle: navigationStyles.headerTitleLight }

/** Route → header, for routes without a header of their own. `top` is the status bar's height. */
export const ROOT_HEADERS: Readonly<Record<string, (top: number) => StackNavigationOptions>> = {
  [SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY]: (top) => ({
    ...header(top),
    headerRight: closeDark,
  }),
  [SCREENS.COMPARE_PLAYERS.KEY]: (top) => ({ ...header(top), headerRight: closeDark }),
  [SCREENS.FAN_LEAGUES_FILTERS.KEY]: (top) => ({ ...header(top), headerRight: closeDark }),
  [SCREENS.LIVE_DRAFT_LOBBY.KEY]: (top) => ({ ...header(top), headerLeft: backDark }),
  [SCREENS.PHOTO_EDITOR.KEY]: (top) => ({
    ...header(top, { dark: true }),
    headerRight: closeLight,
    headerStyle: navigationStyles.headerDark,
  }),
  [SCREENS.CLAIMIX.KEY]: (top) => ({
    ...header(top, { premium: true }),
    headerRight: closeLight,
    headerTitle: VeloraWordmark,
  }),
  [SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY]: (top) => ({
    ...header(top),
    headerRight: closeDark,
  }),
  [SCREENS.TRADE_ANALYZER.KEY]: (top) => ({
    ...header(top, { backgroundColor: COLORS.WHITE }),
    headerLeft: backBlack,
    headerTitle: VeloraTitle,
  }),
  [SCREENS.WEB_VIEW.KEY]: (top) => ({ ...header(top), ...lightTitle, headerLeft: backBlack }),
}
