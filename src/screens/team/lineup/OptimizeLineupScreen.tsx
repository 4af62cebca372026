/*
 * Shows either an offer or a spinner in a card over a dark backdrop, and sets the lineup through
 * `optimizeOwnLineup`. Whether it may skip the offer is decided from the route's request together
 * with the saved preference. `open` runs when the screen is shown and starts `optimize` itself if
 * the offer is skipped; otherwise the offer's button does. Each wait is followed by a check that
 * the run is still wanted, so a user who has left gets no late alert or navigation.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Bling } from '@/components/ads/Bling'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { Analytics } from '@/config/analytics/Analytics'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { savePreference } from '@/config/preferences/actions'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { whenIdle } from '@/platform/system/idle'
import { showAlert } from '@/store/flowSlice'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { pause } from '@/util/coordination'
import { optimizeOwnLineup } from './lineupChanges'
import { reportLineupSet } from './lineupReports'
import { takeOptimizationRequest } from './lineupRoutes'
import { OptimizeOffer } from './OptimizeOffer'
import { OptimizeSpinner } from './OptimizeSpinner'

/**
 * Missing preferences count as false, so a new user is asked.
 */
const connector = connect(
  ({ configState, selectedState, userPreferenceState }: RootState) => ({
    leagueId: getSelectedLeagueId(selectedState),
    message: getBootstrapByKey({ configState, key: 'optimize.lineup.team.roster.message' }),
    /** The user has chosen not to be asked again. */
    needsNoOffer: Boolean(userPreferenceState.preferences?.optimizeLineupDontShowAgain),
  }),
  { optimizeOwnLineup, savePreference, showAlert },
)

type Props = ConnectedProps<typeof connector> & FocusProps & ParamsOf<'optimize-lineup'>

/** In ms. Long enough for the user to notice the spinner. */
const SHORTEST_RUN = 3000

const close = () => NavigationService.goBack(SCREENS.OPTIMIZE_LINEUP.KEY)

/**
 * Sets the best lineup for a week. Asks first, unless the user has turned that off. After a reload
 * in a browser, it always asks.
 */
export const BaseOptimizeLineupScreen = (props: Props) => {
  const { isFocused, leagueId, message, needsNoOffer, points, request, week } = props
  // The initializer takes the request once, on mount, and later renders keep that answer. An
  // unknown request, such as one from before a reload, leads to the offer.
  const [isAskedFor] = useState(() => takeOptimizationRequest(request))
  const skipsOffer = isAskedFor && needsNoOffer
  const [isRunning, setRunning] = useState(false)
  // Starts from the saved choice, so the switch is already on if the offer appears despite the
  // preference.
  const [isLastOffer, setLastOffer] = useState(needsNoOffer)
  const [hasSpinnerAd, setHasSpinnerAd] = useState(true)
  const ask = useStillWanted()
  useOpenedLeague(isFocused, leagueId)

  const optimize = async () => {
    // Asked for before the first wait, so that `isWanted` can tell afterwards whether this run
    // still counts.
    const isWanted = ask()
    setRunning(true)
    // Starts together with the request, not after it. An answer after 1000 ms leaves 2000 to wait,
    // and one after 4000 leaves none.
    const shownLongEnough = pause(SHORTEST_RUN)
    const isSet = await props.optimizeOwnLineup(week)
    if (!isWanted()) return
    if (!isSet) {
      // Without an offer to return to, a failure closes the screen. Otherwise `setRunning(false)`
      // brings the offer back for another try.
      if (skipsOffer) close()
      setRunning(false)
      return
    }
    // The lineup is set by now, so the report and the preference come before the wait and happen
    // even if the user leaves during it.
    reportLineupSet()
    // Saves in both directions, but just when the switch differs from the stored choice.
    if (isLastOffer !== needsNoOffer)
      props.savePreference({ optimizeLineupDontShowAgain: isLastOffer })
    await shownLongEnough
    if (!isWanted()) return
    Analytics.shared.trackAction(trackingValues.action.optimizeLineup)
    props.showAlert({ message: 'Lineup Optimized', type: 'success' })
    close()
  }

  const open = async () => {
    // `optimize` doesn't finish if an error view hides the screen. When the screen returns, this
    // runs again.
    setRunning(false)
    // With an offer, opening the screen merely tracks the view, and the run waits for the button.
    if (!skipsOffer) return Analytics.shared.trackView(trackingValues.view.optimizeLineup)
    const isWanted = ask()
    // The user may leave during this wait too, so the check comes before anything is sent.
    await whenIdle()
    if (isWanted()) await optimize()
  }
  useShown(true, open)

  // `skipsOffer` makes the spinner appear from the first render, before `optimize` has begun, and
  // keeps the offer from flashing up after a failure. While busy, the backdrop can't be pressed.
  const isBusy = isRunning || skipsOffer
  return (
    <View style={styles.screen}>
      <View style={styles.card}>
        <Bling
          adUnitId="/myteam/optimize"
          customTargeting={{ slot: 'optimize', title: 'optimize' }}
          optimizeLineup
        />
        <Text accessibilityLiveRegion="polite" accessibilityRole="header" style={styles.title}>
          {isBusy ? 'OPTIMIZING' : 'OPTIMIZE LINEUP'}
        </Text>
        {isBusy ? (
          <OptimizeSpinner hasAd={hasSpinnerAd} onNoAd={() => setHasSpinnerAd(false)} />
        ) : (
          <OptimizeOffer
            isLast={isLastOffer}
            message={message}
            onCancel={close}
            onIsLastChange={setLastOffer}
            onOptimize={optimize}
            points={points}
          />
        )}
      </View>
      {/* The backdrop is last in keyboard order. `zIndex` draws it behind the card. Android's
          screen reader would begin with it, so `importantForAccessibility` hides it there. */}
      <Pressable
        accessibilityLabel="Dismiss Modal"
        accessibilityRole="button"
        disabled={isBusy}
        importantForAccessibility="no"
        onPress={close}
        style={styles.backdrop}
      />
    </View>
  )
}

export const OptimizeLineupScreen = withNavigationFocus(connector(BaseOptimizeLineupScreen))

/**
 * The card fills the width inside the padding up to 344. A screen 360 wide gives 360 - 32 = 328,
 * and one 400 wide gives 344.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 16 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: rgba(COLORS.BLACK, 0.72), zIndex: -1 },
  card: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    gap: 16,
    maxWidth: 344,
    padding: 24,
    width: '100%',
  },
  title: LETTERING.heading,
})
