/*
 * Shows the searchable list of providers and passes the chosen one to `openSignIn`. What appears
 * depends first on whether the store has providers, and only then on the load status. A load
 * started here writes to the store, the connector passes the new live-video state down, and the
 * search replaces the loading view.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useLoadOnce } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadProviders } from './loadProviders'
import { openSignIn } from './openSignIn'
import { ProviderSearch } from './ProviderSearch'
import { hasProviders, opensAllInBrowser } from './providerLists'
import type { ProviderGroups } from './tvProvider'

const connector = connect(
  ({ configState, liveVideoState }: RootState) => ({ configState, liveVideoState }),
  { loadProviders },
)

interface OwnProps {
  readonly groups: ProviderGroups
  readonly siteSection: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

export const BaseMVPDProviderListScreen = (props: Props) => {
  const { configState, isFocused, liveVideoState, siteSection } = props
  // The previous screen has loaded the providers, unless that failed or the user opened this screen
  // by its address in a browser.
  const isMissing = !hasProviders(liveVideoState)
  // With providers already in the store the condition is false, so arriving from the landing
  // screen doesn't ask for them a second time.
  const { reload, status } = useLoadOnce(isFocused && isMissing, props.loadProviders)
  // Any status but a failure counts as waiting, also before the load has begun. Below this line
  // there are either providers or a failed load, which is why `isMissing` alone can choose the
  // view there.
  if (isMissing && status !== 'failed') return <ScreenContainer loading />
  return (
    <ScreenContainer avoidKeyboard>
      <TabTracker
        isFocused={siteSection !== ''}
        pageAnalytics={{ ...trackingValues.view.mvpdProviderList, siteSection }}
      />
      {isMissing ? (
        <LoadFailure onPress={reload} text="Couldn’t load TV providers" />
      ) : (
        <ProviderSearch
          groups={props.groups}
          liveVideoState={liveVideoState}
          onPress={(provider) =>
            openSignIn(provider, { configState, opensAllInBrowser: opensAllInBrowser() })
          }
        />
      )}
    </ScreenContainer>
  )
}

export const MVPDProviderListScreen = withNavigationFocus(connector(BaseMVPDProviderListScreen))
