/*
 * Shows the television providers with a search, a loading view while they are missing, and a way
 * to retry if loading failed. The providers are read from the store, and `useLoadOnce` gets
 * `getLiveStreamData` for the case that they aren't there yet. Pressing a provider hands it to
 * `openSignIn` together with the configuration.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { useLoadOnce } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'
import { openSignIn } from './openSignIn'
import { ProviderSearch } from './ProviderSearch'
import { opensAllInBrowser } from './providerLists'

const connector = connect(
  ({ configState, liveVideoState }: RootState) => ({ configState, liveVideoState }),
  { getLiveStreamData },
)

interface OwnProps {
  readonly siteSection: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** All television providers. */
export const BaseMVPDProviderListScreen = (props: Props) => {
  const { configState, isFocused, liveVideoState, siteSection } = props
  // The screen before this one has loaded them, unless that failed or a browser has begun here.
  const isMissing = !liveVideoState.identityProviders
  // The condition joins focus and absence, so a screen in the background asks for nothing, nor
  // does one whose providers are in the store.
  const { reload, status } = useLoadOnce(isFocused && isMissing, props.getLiveStreamData)
  // Any status but 'failed' keeps the loading view, which covers the first render, before a load
  // has begun. Once the providers arrive, `isMissing` is false and the search appears whatever the
  // status says.
  if (isMissing && status !== 'failed') return <ScreenContainer loading />
  return (
    <ScreenContainer>
      <TabTracker
        isFocused={siteSection !== ''}
        pageAnalytics={{ ...trackingValues.view.mvpdProviderList, siteSection }}
      />
      {isMissing ? (
        <LoadFailure onPress={reload} text="Error loading TV providers" />
      ) : (
        <ProviderSearch
          liveVideoState={liveVideoState}
          onPress={(provider) =>
            openSignIn(provider, { configState, opensAllInBrowser: opensAllInBrowser() })
          }
        />
      )}
    </ScreenContainer>
  )
}

/**
 * The base component is exported too, so it can be drawn with plain props, without a store or
 * navigation.
 */
export const MVPDProviderListScreen = connector(withNavigationFocus(BaseMVPDProviderListScreen))
