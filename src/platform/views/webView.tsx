import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview'
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes'

export interface PageMessage {
  readonly data: string
  /** The address, at least the origin, of the page that posted it. */
  readonly url: string
}

/** A page on its way into the web view, by a link or a redirect of the page before. */
export interface NavigationRequest {
  readonly url: string
  /** Of the whole page: for a frame inside it, another address than the one asked for. */
  readonly mainDocumentUrl?: string | undefined
  readonly navigationType: string
}

export interface WebViewProps {
  readonly source: { readonly uri: string; readonly headers?: Record<string, string> }
  /** Runs in each page once it has loaded. */
  readonly injectedScript?: string
  readonly onError?: () => void
  /** Gets the address at which the page was found in the end. */
  readonly onLoad?: (url: string) => void
  readonly onMessage?: (message: PageMessage) => void
  /** Whether the page may load; otherwise the one in view stays. */
  readonly onNavigationRequest?: (request: NavigationRequest) => boolean
  /** Drawn in the page's place when it can't be had. */
  readonly renderError?: () => ReactElement
  /** Drawn over the page from the start of each load. */
  readonly renderLoading?: () => ReactElement
  readonly style?: StyleProp<ViewStyle>
  readonly testID?: string
}

/** A web page inside the app. Scripts may run; check the address of each message. */
export const WebView = ({
  injectedScript,
  onLoad,
  onMessage,
  onNavigationRequest,
  renderError,
  ...props
}: WebViewProps) => (
  <NativeWebView
    {...props}
    allowsInlineMediaPlayback
    androidLayerType="hardware"
    onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
    showsVerticalScrollIndicator={false}
    startInLoadingState
    {...(injectedScript && { injectedJavaScript: injectedScript })}
    // Android asks for whole pages alone, and doesn't say so.
    {...(onNavigationRequest && {
      onShouldStartLoadWithRequest: ({ navigationType, url }: ShouldStartLoadRequest) =>
        onNavigationRequest({ mainDocumentUrl: url, navigationType, url }),
    })}
    // The failed page stays below, and would take half of the height.
    {...(renderError && {
      renderError: () => <View style={styles.error}>{renderError()}</View>,
    })}
    // Only a page that is listened to gets the means to post.
    {...(onMessage && {
      onMessage: ({ nativeEvent: { data, url } }: WebViewMessageEvent) => onMessage({ data, url }),
    })}
  />
)

const styles = StyleSheet.create({
  error: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
