/*
 * Lays out the tabs of an open draft room and marks the chat tab when there are unread messages.
 * The draft's format decides which tabs there are and which one comes first. The navigator reports
 * each change of its state to a listener, which copies the current tab into `shown`, and
 * `useIsChatUnread` compares that with the chat to decide about the badge. The same listener moves
 * the user to the initial tab when theirs disappears.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ParamListBase } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { dotBadgeStyles } from '@/components/badge/dotBadgeStyles'
import {
  bottomTabBarStyle,
  bottomTabOptions,
  tabIconSize,
  useTabLabelStyle,
} from '@/components/header/bottomTabs'
import { HeightBelowScreen } from '@/components/scroll/spaceAtEnd'
import { inView } from '@/components/stack/inView'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { keepAwake } from '@/platform/system/keepAwake'
import { draftView } from '../frame/draftView'
import { draftTabsOf } from './draftTabs'

const Tab = createBottomTabNavigator<ParamListBase>()

/** Makes "SALARY CAP" fit into a fifth of a small phone's width. */
const CLOSE_LETTERS = { letterSpacing: -0.2 }

/**
 * Passes on the number of messages instead of the chat itself, as the badge needs nothing more.
 */
const connector = connect(
  draftView(() => ({ draftState: { chat, info } }) => ({
    draftFormat: info?.draftFormat ?? '',
    messageCount: chat.length,
  })),
  {},
)

/** Whether messages have arrived since the user last saw the chat. */
const useIsChatUnread = (messageCount: number, isChatInView: boolean) => {
  // Starts at the current count, so messages that were there when the tabs first appeared don't
  // count as unread.
  const [seen, setSeen] = useState(messageCount)
  // Sets state while rendering, which makes React render again at once. The comparison is what
  // stops this from looping. With 3 seen and 5 messages, opening the chat sets `seen` to 5, and a
  // sixth message after the user has left shows the badge.
  if (isChatInView && seen !== messageCount) setSeen(messageCount)
  return !isChatInView && messageCount > seen
}

const DotBadge = () => (
  <View accessibilityLabel="Dot Badge" style={[dotBadgeStyles.container, { right: -6, top: -4 }]} />
)

/**
 * The first call fixes a tab's images and badge. The function it returns is the one the tab bar
 * calls with `focused`.
 */
const drawIcon =
  ({ off, on }: { readonly off: number; readonly on: number }, hasBadge: boolean) =>
  ({ focused }: { readonly focused: boolean }) => (
    <View>
      <Image source={focused ? on : off} style={tabIconSize(focused)} />
      {hasBadge ? <DotBadge /> : null}
    </View>
  )

export const BaseDraftBottomTabNavigator = (props: ConnectedProps<typeof connector>) => {
  const tabBarStyle = bottomTabBarStyle(useSafeAreaInsets())
  const { initial, tabs } = draftTabsOf(props.draftFormat)
  // A copy of the navigator's current tab. This component renders the navigator and so stands
  // outside it, and learns of changes only through the `state` listener below.
  const [shown, setShown] = useState(initial)
  const isChatUnread = useIsChatUnread(props.messageCount, shown === NAVIGATORS.DRAFT_CHAT)
  // `keepAwake` is itself the effect, so a function that it returns runs as the clean-up when the
  // tabs unmount. The empty list keeps it from running again on each render.
  useEffect(keepAwake, [])
  const tabLabelStyle = useTabLabelStyle()
  useLanguage()
  return (
    <HeightBelowScreen value={tabBarStyle.height}>
      <Tab.Navigator
        backBehavior="history"
        initialRouteName={initial}
        screenLayout={inView}
        screenListeners={({ navigation }) => ({
          state: ({ data: { state } }) => {
            // The commissioner has changed the draft's format, which replaces the middle tab.
            if (!state.routeNames.includes(shown)) navigation.navigate(initial)
            // The route at the state's index is the tab in view. Without this update, the chat
            // would go on counting as open or closed after a change of tab, and the badge would be
            // wrong.
            setShown(state.routes[state.index]?.name ?? initial)
          },
        })}
        screenOptions={{
          ...bottomTabOptions,
          tabBarLabelStyle: [tabLabelStyle, CLOSE_LETTERS],
          tabBarStyle,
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
    </HeightBelowScreen>
  )
}

export const DraftBottomTabNavigator = connector(BaseDraftBottomTabNavigator)
