import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview'
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes'

export interface PageMessage {
  readonly data: string
  /** Address of the page that posted the message, or only its origin. */
  readonly url: string
}

/** A page that is about to load, by a link or a redirect. */
export interface NavigationRequest {
  readonly url: string
  /** Address of the main page. It differs from `url` for frames. */
  readonly mainDocumentUrl?: string | undefined
  readonly navigationType: string
}

export interface WebViewProps {
  readonly source: { readonly uri: string; readonly headers?: Record<string, string> }
  /** Runs in each loaded page. */
  readonly injectedScript?: string
  readonly onError?: () => void
  /** Called with the final address, after redirects. */
  readonly onLoad?: (url: string) => void
  readonly onMessage?: (message: PageMessage) => void
  /** Returns whether the page may load. */
  readonly onNavigationRequest?: (request: NavigationRequest) => boolean
  /** Shown instead of a page that fails to load. */
  readonly renderError?: () => ReactElement
  /** Shown over the page while it loads. */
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
  renderLoading,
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
    // Android only calls this for main pages, and doesn't set `mainDocumentUrl`.
    {...(onNavigationRequest && {
      onShouldStartLoadWithRequest: ({ navigationType, url }: ShouldStartLoadRequest) =>
        onNavigationRequest({ mainDocumentUrl: url, navigationType, url }),
    })}
    // These views cover the page, which would otherwise share the height with them.
    {...(renderError && {
      renderError: () => <View style={styles.error}>{renderError()}</View>,
    })}
    {...(renderLoading && {
      renderLoading: () => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>,
    })}
    // Pages can only post messages if `onMessage` is set.
    {...(onMessage && {
      onMessage: ({ nativeEvent: { data, url } }: WebViewMessageEvent) => onMessage({ data, url }),
    })}
  />
)

const styles = StyleSheet.create({
  error: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
