import { useRef } from 'react'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { WebView } from '@/platform/views/webView'
import { isSuccessPage, isWayBack } from './signInEnd'

interface Props {
  readonly address: string
  /** Called with the address of the last page. */
  readonly onEnd: (address: string) => void
  readonly onTryAgain: () => void
}

/** The provider's sign-in pages, inside the app. */
export const ProviderPages = ({ address, onEnd, onTryAgain }: Props) => {
  // The last address requested by a link or a redirect. Forms don't report theirs.
  const requested = useRef('')
  return (
    <ScreenContainer avoidKeyboard>
      <WebView
        goesBack
        // A new view, so that the back button doesn't return to an address that has expired.
        key={address}
        onLoad={(url) => {
          if (isWayBack(url) || (isSuccessPage(url) && url === requested.current)) onEnd(url)
        }}
        onNavigationRequest={({ url }) => {
          requested.current = url
          return true
        }}
        renderError={(isOffline) => <ErrorView {...failureView(isOffline)} onPress={onTryAgain} />}
        renderLoading={() => <ScreenLoading />}
        source={{ uri: address }}
        testID="providerPages"
      />
    </ScreenContainer>
  )
}
