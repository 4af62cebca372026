import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ParamListBase } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { dotBadgeStyles } from '@/components/badge/dotBadgeStyles'
import {
  navigationStyles,
  TAB_BAR_ACTIVE_TINT_COLOR,
  TAB_BAR_ICON_FOCUSED_SIZE,
  TAB_BAR_ICON_SIZE,
  TAB_BAR_INACTIVE_TINT_COLOR,
  TAB_BAR_REACH,
} from '@/components/header/navigationStyles'
import { inView } from '@/components/stack/inView'
import { allowFontScaling } from '@/config/environment/constants'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { keepAwake } from '@/platform/system/keepAwake'
import { draftView } from '../frame/draftView'
import { draftTabsOf } from './draftTabs'

const Tab = createBottomTabNavigator<ParamListBase>()

const TAB_BAR_HEIGHT = 64
/** "SALARY CAP" must fit a fifth of a small phone. */
const CLOSE_LETTERS = { letterSpacing: -0.2 }

const connector = connect(
  draftView(() => ({ draftState: { chat, info } }) => ({
    draftFormat: info?.draftFormat ?? '',
    messageCount: chat.length,
  })),
  {},
)

/** Whether somebody has written since the user last saw the chat. */
const useIsChatUnread = (messageCount: number, isChatInView: boolean) => {
  const [seen, setSeen] = useState(messageCount)
  if (isChatInView && seen !== messageCount) setSeen(messageCount)
  return !isChatInView && messageCount > seen
}

const DotBadge = () => (
  <View accessibilityLabel="Dot Badge" style={[dotBadgeStyles.container, { right: -6, top: -4 }]} />
)

const drawIcon =
  ({ off, on }: { readonly off: number; readonly on: number }, hasBadge: boolean) =>
  ({ focused }: { readonly focused: boolean }) => {
    const size = focused ? TAB_BAR_ICON_FOCUSED_SIZE : TAB_BAR_ICON_SIZE
    return (
      <View>
        <Image source={focused ? on : off} style={{ height: size, width: size }} />
        {hasBadge ? <DotBadge /> : null}
      </View>
    )
  }

export const BaseDraftBottomTabNavigator = (props: ConnectedProps<typeof connector>) => {
  const { bottom, left, right } = useSafeAreaInsets()
  const { initial, tabs } = draftTabsOf(props.draftFormat)
  const [shown, setShown] = useState(initial)
  const isChatUnread = useIsChatUnread(props.messageCount, shown === NAVIGATORS.DRAFT_CHAT)
  useEffect(keepAwake, [])
  useLanguage()
  return (
    <Tab.Navigator
      backBehavior="history"
      initialRouteName={initial}
      screenLayout={inView}
      screenListeners={{
        state: ({ data: { state } }) => setShown(state.routes[state.index]?.name ?? initial),
      }}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: TAB_BAR_ACTIVE_TINT_COLOR,
        tabBarAllowFontScaling: allowFontScaling,
        tabBarHideOnKeyboard: true,
        tabBarInactiveTintColor: TAB_BAR_INACTIVE_TINT_COLOR,
        tabBarItemStyle: navigationStyles.tabBarItem,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: [navigationStyles.tabBarLabel, CLOSE_LETTERS],
        tabBarStyle: {
          height: TAB_BAR_HEIGHT + bottom,
          paddingHorizontal: Math.max(left, right) + TAB_BAR_REACH,
        },
      }}
    >
      {tabs.map(({ component, icon, name, screen }) => (
        <Tab.Screen
          component={component}
          key={name}
          name={name}
          options={{
            tabBarIcon: drawIcon(icon, isChatUnread && name === NAVIGATORS.DRAFT_CHAT),
            tabBarLabel: titleOfRoute({ name: screen }).toUpperCase(),
          }}
        />
      ))}
    </Tab.Navigator>
  )
}

export const DraftBottomTabNavigator = connector(BaseDraftBottomTabNavigator)
