/*
 * Shows sample alerts and two buttons, and leaves once the user has chosen. Both answers end in
 * `close`, which stores that the question was asked before it navigates back. "Turn on" first goes
 * through the system's prompt and the registration of the device, while "not now" skips both.
 * Following the subscription is separate from the buttons and starts with the screen.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ScrollView } from '@/components/scroll/lists'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { Analytics } from '@/config/analytics/Analytics'
import { saveNotificationOptInDisplayed } from '@/config/preferences/actions'
import { PushNotifications } from '@/config/push/PushNotifications'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { AlertCard } from './AlertCard'
import { followSubscription, registerThisDevice } from './deviceRegistration'

/**
 * The screen reads nothing from the store, so `null` spares it renders when the state changes.
 */
const connector = connect(null, {
  followSubscription,
  registerThisDevice,
  saveNotificationOptInDisplayed,
})

/**
 * The titles also serve as React keys, so each must be different. `AlertCard` puts them in
 * capitals, which leaves the emoji as they are.
 */
const SAMPLES = [
  { title: '📢 Breaking News', titleColor: READABLE.CERULEAN },
  { title: '🚨 Injury Alert', titleColor: READABLE.TRINIDAD },
  { title: '↔️ Trade', titleColor: READABLE.CERULEAN },
]

/** Invites the user to turn notifications on, and stores that they have been asked. */
export const BasePushNotificationsOptInScreen = (props: ConnectedProps<typeof connector>) => {
  // Undefined until a button is pressed. "turnOn" disables the first button only, whereas "notNow"
  // disables both.
  const [answer, setAnswer] = useState<'turnOn' | 'notNow'>()
  // Starts whatever the user answers later. It also outlives the screen: a subscription that
  // changes after closing still registers the device, with the user of that moment.
  useShown(true, props.followSubscription)

  // The record is saved before the screen goes away, and leaving waits for it. Both answers need
  // this step, since it stores that the user was asked and not what they chose.
  const close = async () => {
    await props.saveNotificationOptInDisplayed()
    NavigationService.goBack(SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY)
  }
  // The answer is set first, so the button is disabled while the prompt is open and a second press
  // can't start another one.
  const turnOn = async () => {
    setAnswer('turnOn')
    Analytics.shared.trackAction(trackingValues.action.pushNotificationsOptIn)
    // The three steps wait for each other. The device is registered after the prompt has finished,
    // and the screen stays open until the registration is done too.
    await PushNotifications.tryPromptForPushNotifications()
    await props.registerThisDevice()
    await close()
  }
  // Neither prompts nor registers. It can also run while `turnOn` is still waiting for the system.
  const notNow = async () => {
    setAnswer('notNow')
    Analytics.shared.trackAction(trackingValues.action.pushNotificationsOptOut)
    PushNotifications.clearSubscriptionObservers()
    await close()
  }
  return (
    <LinearGradient colors={[COLORS.POLAR, COLORS.WHITE]} style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <SafeAreaView style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.block}>
            {SAMPLES.map((sample) => (
              <AlertCard key={sample.title} {...sample} />
            ))}
            <Text accessibilityRole="header" style={styles.title}>
              Stay One Step Ahead
            </Text>
            <Text style={styles.description}>
              Be the first to know about breaking news, updates, trades, and waivers.
            </Text>
          </View>
          <View style={[styles.block, styles.buttons]}>
            <Button
              accessibilityLabel="Turn on notifications"
              disabled={Boolean(answer)}
              onPress={turnOn}
              primary
            >
              Turn On Notifications
            </Button>
            <Button
              accessibilityHint="If you do not want to turn on notifications right now"
              accessibilityLabel="Not now"
              // Stays enabled after "turn on", in case the system's question never gets an answer.
              disabled={answer === 'notNow'}
              onPress={notNow}
              reverse
              tertiary
            >
              Not Now
            </Button>
          </View>
        </ScrollView>
      </SafeAreaView>
    </LinearGradient>
  )
}

export const PushNotificationsOptInScreen = connector(BasePushNotificationsOptInScreen)

/**
 * `flexGrow` lets the content fill a tall screen, where `space-around` spreads the two blocks, and
 * still lets it scroll on a short one. With `flex` it would be held to the height of the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    alignItems: 'center',
    flexGrow: 1,
    justifyContent: 'space-around',
    paddingHorizontal: 16,
  },
  block: { alignItems: 'center', maxWidth: 376, width: '100%' },
  title: {
    ...LETTERING.title,
    color: COLORS.MINE_SHAFT,
    marginBottom: 12,
    marginTop: 32,
    textAlign: 'center',
  },
  description: {
    ...LETTERING.text,
    color: COLORS.SCORPION,
    lineHeight: 24,
    marginTop: 8,
    textAlign: 'center',
  },
  buttons: { alignItems: 'stretch', gap: 16, paddingVertical: 16 },
})
