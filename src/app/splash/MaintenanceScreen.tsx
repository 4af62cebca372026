/*
 * Shows a web page during maintenance, and the error screen in its place if the page can't be
 * loaded.
 */
import { SafeAreaView } from 'react-native-safe-area-context'
import { failureView } from '@/components/errorView/failureView'
import { environmentOf } from '@/config/environment/environmentConfig'
import { WebView } from '@/platform/views/webView'
import { ErrorScreen } from './ErrorScreen'
import { splashStyles } from './splashStyles'

interface Props {
  /**
   * Decides which website opens, so that a test environment can show its own.
   */
  readonly environment: string
  /**
   * Reached only through the error screen's button. While the page itself is shown, there is no
   * button to retry.
   */
  readonly onRetry: () => void
}

/** Shows the game's website, which explains the maintenance. */
export const MaintenanceScreen = ({ environment, onRetry }: Props) => (
  <SafeAreaView style={splashStyles.webViewContainer}>
    <WebView
      renderError={(isOffline) => <ErrorScreen {...failureView(isOffline)} onPress={onRetry} />}
      source={{ uri: environmentOf(environment).vuzazadWebPath }}
    />
  </SafeAreaView>
)
