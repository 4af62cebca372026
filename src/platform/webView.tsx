import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { WebView as NativeWebView, type WebViewMessageEvent } from 'react-native-webview'

export interface PageMessage {
  readonly data: string
  /** The address, at least the origin, of the page that posted it. */
  readonly url: string
}

export interface WebViewProps {
  readonly source: { readonly uri: string; readonly headers?: Record<string, string> }
  readonly onError?: () => void
  readonly onLoad?: () => void
  readonly onMessage?: (message: PageMessage) => void
  /** Drawn in the page's place when it can't be had. */
  readonly renderError?: () => ReactElement
  /** Drawn over the page from the start of each load. */
  readonly renderLoading?: () => ReactElement
  readonly style?: StyleProp<ViewStyle>
  readonly testID?: string
}

/** A web page inside the app. Scripts may run; check the address of each message. */
export const WebView = ({ onMessage, renderError, ...props }: WebViewProps) => (
  <NativeWebView
    {...props}
    androidLayerType="hardware"
    startInLoadingState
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
