/*
 * Renders home's invitation to watch live, or nothing. Country and feature flag come first and can
 * rule it out for everybody. Guests then get the invitation directly, while signed-in users get it
 * through an A/B test. The banner and its button share one press handler and one text.
 */
import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { isLoggedIn } from '@/auth/userSelectors'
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
import { trackingValues } from '@/tracking/trackingValues'
import { WatchLiveButton } from '@/watch/callToAction/WatchLiveButton'
import type { CallToActionProps } from '@/watch/callToAction/WatchLiveCallToAction'
import { ABTest } from './promotions/ABTest'

/**
 * Tracks the press before navigating. Both the call to action and the button inside it use this
 * handler, so either press is counted as the same action.
 */
const openWatch = () => {
  Analytics.shared.trackAction(trackingValues.action.watchLiveHomeCTA)
  debouncedNavigate(NAVIGATORS.WATCH)
}

/**
 * Looks only at the current week's games in the store, so it can answer before any stream has been
 * looked up.
 */
const areGamesRunning = ({ gameState }: RootState) =>
  hasWeekGamesRunning({ gameState, week: getCurrentWeek(gameState) })

interface Props {
  /** Finds out what is on. */
  readonly CallToAction: ComponentType<CallToActionProps>
}

/** Invites to what is on air. Whether users with an account want that too is being tried. */
export const WatchLive = ({ CallToAction }: Props) => {
  const isHere = useSelector(({ configState }: RootState) => getCountry(configState) === 'US')
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  const isExpected = useSelector(areGamesRunning)
  // This return has to stay below the selectors: React needs the same hooks in the same order on
  // each render, also when nothing is shown.
  if (!isHere || !FeatureService.shared.isKeyEnabled(FEATURE_WATCH)) return null

  const text = i18nService.t(isSignedIn ? 'homeScreen.watchLiveGames' : 'homeScreen.watchLive')
  const invitation = (
    <CallToAction gamesOnly={isSignedIn} onPress={openWatch} text={text}>
      {/* A button that came only once the stream is found would push down what is being read. */}
      {isExpected ? <WatchLiveButton onPress={openWatch} text={text} /> : null}
    </CallToAction>
  )
  // Guests bypass the test. For signed-in users variant A shows nothing and variant B the
  // invitation, which is also limited to games.
  if (!isSignedIn) return invitation
  return <ABTest A={() => null} B={() => invitation} target={AB_TESTS.WATCH_LIVE_HOME_CTA} />
}
