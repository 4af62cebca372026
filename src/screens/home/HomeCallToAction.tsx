/*
 * Draws a button that leads to live video, or nothing where it isn't offered. Three selectors read
 * the store: country and feature switch decide whether the button exists, the sign-in state picks
 * the text and whether an A/B test has a say, and the running games decide whether a button is
 * there from the start. A press goes through openWatch, which tracks first and then navigates.
 */
import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { AB_TESTS } from '@/config/abtests/abTestTargets'
import { Analytics } from '@/config/analytics/Analytics'
import { getCountry } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WATCH } from '@/config/features/features'
import { getCurrentWeek, hasWeekGamesRunning } from '@/domain/game/selectors'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { CallToActionButton } from '@/watch/callToAction/CallToActionButton'
import type { CallToActionProps } from '@/watch/callToAction/WatchLiveCallToAction'
import { ABTest } from './promotions/ABTest'

const openWatch = () => {
  Analytics.shared.trackAction(trackingValues.action.watchLiveHomeCTA)
  debouncedNavigate(NAVIGATORS.WATCH)
}

/**
 * The switch comes from a service, not from the state, so useSelector doesn't notice its change by
 * itself; the new value counts when the selector next runs.
 */
const isOffered = ({ configState }: RootState) =>
  getCountry(configState) === 'US' && FeatureService.shared.isKeyEnabled(FEATURE_WATCH)

const areGamesRunning = ({ gameState }: RootState) =>
  hasWeekGamesRunning({ gameState, week: getCurrentWeek(gameState) })

interface Props {
  /** A button that opens live video. Hidden if nothing is on air. */
  readonly CallToAction: ComponentType<CallToActionProps>
}

/** An invitation to live video. For signed-in users, an A/B test decides whether it is shown. */
export const HomeCallToAction = ({ CallToAction }: Props) => {
  const isShown = useSelector(isOffered)
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  const isExpected = useSelector(areGamesRunning)
  // Stands after the hooks, since React needs the same hooks in the same order at each render.
  if (!isShown) return null

  const text = i18nService.t(isSignedIn ? 'homeScreen.watchLiveGames' : 'homeScreen.watchLive')
  const invitation = (
    <CallToAction gamesOnly={isSignedIn} onPress={openWatch} text={text}>
      {/* Shown before the stream is found, so that the sections below don't move later. */}
      {isExpected ? <CallToActionButton onPress={openWatch} text={text} /> : null}
    </CallToAction>
  )
  if (!isSignedIn) return invitation
  // A is the variant without the button, B the one with it. Signed-out users have returned above,
  // so the test isn't mounted for them.
  return <ABTest A={() => null} B={() => invitation} target={AB_TESTS.WATCH_LIVE_HOME_CTA} />
}
