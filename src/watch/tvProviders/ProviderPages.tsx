import { useRef } from 'react'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { WebView } from '@/platform/views/webView'
import { isSuccessPage, isWayBack } from './signInEnd'

interface Props {
  readonly address: string
  /** Gets the address at which the pages have ended. */
  readonly onEnd: (address: string) => void
  readonly onTryAgain: () => void
}

/** The pages on which a provider's customers sign in. */
export const ProviderPages = ({ address, onEnd, onTryAgain }: Props) => {
  // Forms ask for their pages without a word, so that only links and redirects stand here.
  const requested = useRef('')
  return (
    <WebView
      onLoad={(url) => {
        if (isWayBack(url) || (isSuccessPage(url) && url === requested.current)) onEnd(url)
      }}
      onNavigationRequest={({ url }) => {
        requested.current = url
        return true
      }}
      renderError={() => <ErrorView {...failureView(true)} onPress={onTryAgain} />}
      renderLoading={() => <ScreenLoading />}
      source={{ uri: address }}
      testID="providerPages"
    />
  )
}
