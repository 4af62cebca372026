import { useSelector } from 'react-redux'
import { isLoggedIn } from '@/auth/userSelectors'
import { AB_TESTS } from '@/config/abtests/abTestTargets'
import { Analytics } from '@/config/analytics/Analytics'
import { getCountry } from '@/config/bootstrap/selectors'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { WatchLiveCallToAction } from '@/watch/callToAction/WatchLiveCallToAction'
import { ABTest } from './promotions/ABTest'

const openWatch = () => {
  Analytics.shared.trackAction(trackingValues.action.watchLiveHomeCTA)
  debouncedNavigate(NAVIGATORS.WATCH)
}

/** Invites to what is on air. Whether users with an account want that too is being tried. */
export const WatchLive = () => {
  const isHere = useSelector(({ configState }: RootState) => getCountry(configState) === 'US')
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  if (!isHere) return null
  if (!isSignedIn) {
    return (
      <WatchLiveCallToAction onPress={openWatch} text={i18nService.t('homeScreen.watchLive')} />
    )
  }
  return (
    <ABTest
      A={() => null}
      B={() => (
        <WatchLiveCallToAction
          gamesOnly
          onPress={openWatch}
          text={i18nService.t('homeScreen.watchLiveGames')}
        />
      )}
      target={AB_TESTS.WATCH_LIVE_HOME_CTA}
    />
  )
}
