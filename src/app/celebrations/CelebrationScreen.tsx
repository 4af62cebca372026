/*
 * Shows one celebration on a coloured full screen, with an optional sponsor image and a card that
 * holds the avatar, the texts and the buttons. The outer component turns the route's parameters
 * into a checked celebration, or leads home if they hold none. The inner one reports the
 * celebration, confirms it to the service and handles the buttons. Confirming needs a token; if
 * that fails, the screen closes itself, but only while it has the focus, since going back would
 * otherwise close the screen above it.
 */
import { useEffect, useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg'
import { Button } from '@/components/button/Button'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { shadow } from '@/components/theme/shadow'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { canOpenUrl, openUrl } from '@/platform/system/links'
import { recordAt } from '@/util/shapeRecord'
import { Animation } from './Animation'
import { AVATAR_SIZE, CelebrationAvatar } from './CelebrationAvatar'
import { type Celebration, type CelebrationButton, getAnimation } from './celebration'
import { getGroupedCelebrationType } from './celebrationEvents'
import { reportCelebration } from './reportCelebration'

interface Props extends FocusProps {
  readonly animation: Celebration
  readonly avatarUrl: string
  readonly leagueId: string
}

/**
 * Stands in when the celebration names no buttons, so that the user can still leave. Its empty
 * clickUrl means that nothing opens afterwards.
 */
const DISMISS: CelebrationButton = { clickUrl: '', style: 'text', text: 'DISMISS' }

/**
 * The check for "" comes first, so a button that only closes the screen never asks the platform
 * about a link.
 */
const openIfPossible = async (url: string) => {
  if (url && (await canOpenUrl(url))) await openUrl(url)
}

export const BaseCelebrationScreen = (props: Props) => {
  const { animation: celebration, avatarUrl, isFocused, leagueId } = props
  const { celebrationId } = celebration
  // Kept as state because the confirmation can fail while another screen is on top. The screen
  // then closes once it has the focus again.
  const [isUnconfirmed, setIsUnconfirmed] = useState(false)

  // Rejects if the token can't be fetched or is null. A request that fails later is only logged by
  // Animation and resolves, so it doesn't close the screen.
  const confirm = async () => {
    const userToken = await QORAPIConfig.getAuthToken()
    await Animation.animationConfirm({ celebrationId, leagueId, userToken })
  }
  // The report goes first and doesn't depend on the confirmation, so a celebration is reported
  // even if it can't be confirmed.
  useShown(true, () => {
    reportCelebration(celebration)
    confirm().catch(() => setIsUnconfirmed(true))
  })
  // Without a token, the celebration can't be confirmed. The screen closes, and the service offers
  // it again later.
  useShown(isFocused && isUnconfirmed, () => NavigationService.goBack())

  // Goes back before the link opens, because checking the link is asynchronous and the screen
  // shouldn't wait for it.
  const onButtonPress = ({ clickUrl }: CelebrationButton) => {
    NavigationService.goBack()
    // The user has left the celebration, so a broken link isn't reported.
    openIfPossible(clickUrl).catch(() => undefined)
  }

  // The default applies only if buttons is undefined. An empty colour falls back to
  // COLORS.CERULEAN, as a missing one does.
  const { buttons = [DISMISS], color, staticImageUrl, text, title } = celebration.animation
  // Shade precedes the ScrollView, so it tints the background and not the card.
  return (
    <SafeAreaView
      style={[styles.screen, { backgroundColor: color || COLORS.CERULEAN }]}
      testID="CELEBRATION"
    >
      <Shade />
      <ScrollView contentContainerStyle={styles.content}>
        {staticImageUrl ? (
          <Image resizeMode="contain" source={staticImageUrl} style={styles.sponsor} />
        ) : null}
        <View style={styles.card}>
          <View style={styles.avatar}>
            <CelebrationAvatar
              avatarUrl={avatarUrl}
              group={getGroupedCelebrationType(celebration)}
            />
          </View>
          {title ? (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {text ? (
            <Text body style={styles.text}>
              {text}
            </Text>
          ) : null}
          {buttons.map((button) => (
            <View key={button.text} style={styles.button}>
              <Button
                {...{ [button.style]: true }}
                accessibilityLabel={button.text}
                onPress={() => onButtonPress(button)}
              >
                {button.text}
              </Button>
            </View>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}

/** Darkens the colour towards the bottom. */
const Shade = () => (
  <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
    <Defs>
      <LinearGradient id="shade" x1="0" x2="0" y1="0" y2="1">
        <Stop offset="0" stopColor={COLORS.BLACK} stopOpacity="0" />
        <Stop offset="1" stopColor={COLORS.BLACK} stopOpacity="0.2" />
      </LinearGradient>
    </Defs>
    <Rect fill="url(#shade)" height="100%" width="100%" />
  </Svg>
)

const FocusedCelebrationScreen = withNavigationFocus(BaseCelebrationScreen)

/** Checks the parameters, since in a browser they can come from the address. */
export const CelebrationScreen = ({
  animation: sent,
  avatarUrl,
  leagueId,
}: ParamsOf<'celebration'>) => {
  // A shaped celebration has no status, yet getAnimation demands "success", so one is supplied
  // here. It comes before the spread, so a status among the parameters would win. The memo keeps
  // the same celebration until the parameter changes, which also keeps the effect below from
  // running at every render.
  const animation = useMemo(() => getAnimation({ status: 'success', ...recordAt(sent) }), [sent])
  // Navigation is a side effect, so it waits until after the render, which shows nothing in the
  // meantime.
  useEffect(() => {
    if (!animation) NavigationService.navigate(SCREENS.HOME.KEY)
  }, [animation])
  if (!animation) return null
  return (
    <FocusedCelebrationScreen
      animation={animation}
      avatarUrl={avatarUrl}
      // A new key restarts the screen if the next celebration comes while this one is open.
      key={`${leagueId} ${animation.celebrationId}`}
      leagueId={leagueId}
    />
  )
}

/**
 * The card's padding of 24 and half the avatar, 96 / 2 = 48, give the avatar a top margin of -72.
 * Its upper half thus stands out above the card, whose own top margin of 48 keeps room for it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: 16 },
  sponsor: { aspectRatio: 375 / 64, marginBottom: 16, maxWidth: 375, width: '100%' },
  card: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 16,
    marginTop: AVATAR_SIZE / 2,
    maxWidth: NARROW_CONTAINER_MAX_WIDTH,
    padding: 24,
    width: '100%',
    ...shadow({ radius: 4 }),
  },
  avatar: { marginBottom: 24, marginTop: -24 - AVATAR_SIZE / 2 },
  title: {
    alignSelf: 'stretch',
    color: COLORS.BLACK,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 40,
    lineHeight: 44,
    textAlign: 'center',
  },
  text: { marginTop: 8, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 16 },
})
