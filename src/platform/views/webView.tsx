import { NavigationContext } from '@react-navigation/native'
import { type ReactElement, useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { BackHandler, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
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
  /** The back button first returns to the last page. In browsers, it always does. */
  readonly goesBack?: boolean
  /**
   * Whether `renderError` replaces pages that the server sends with an error status. In browsers, it
   * always does, but only for the app's own server.
   */
  readonly hidesErrorPages?: boolean
  readonly source: { readonly uri: string; readonly headers?: Record<string, string> }
  /** Runs in each loaded page. */
  readonly injectedScript?: string
  readonly onError?: () => void
  /** Called with the final address, after redirects. */
  readonly onLoad?: (url: string) => void
  readonly onMessage?: (message: PageMessage) => void
  /** Returns whether the page may load. */
  readonly onNavigationRequest?: (request: NavigationRequest) => boolean
  /** Shown instead of a failed page. `isOffline` is false if it has crashed or the server refuses it. */
  readonly renderError?: (isOffline: boolean) => ReactElement
  /** Shown over the page while it loads. */
  readonly renderLoading?: () => ReactElement
  readonly style?: StyleProp<ViewStyle>
  readonly testID?: string
}

/** Makes the back button return to the last page in the web view, if there is one. */
const useBackToLastPage = (goesBack: boolean) => {
  const view = useRef<NativeWebView>(null)
  const canGoBack = useRef(false)
  const screen = useContext(NavigationContext)
  const goBack = useEffectEvent(() => {
    const isCovered = screen?.isFocused() === false
    if (!goesBack || isCovered || !canGoBack.current) return false
    view.current?.goBack()
    return true
  })
  // Android asks the newest listener first. This one is added on mount, so that a video that opens
  // over the page later gets the back button before the page does.
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => goBack())
    return () => listener.remove()
  }, [])
  return { canGoBack, view }
}

/** A web page inside the app. Scripts may run; check the address of each message. */
export const WebView = ({
  goesBack = false,
  hidesErrorPages = false,
  injectedScript,
  onLoad,
  onMessage,
  onNavigationRequest,
  renderError,
  renderLoading,
  ...props
}: WebViewProps) => {
  const { canGoBack, view } = useBackToLastPage(goesBack)
  const [lostViews, setLostViews] = useState(0)
  const [failedPage, setFailedPage] = useState('')
  const { uri } = props.source
  // Another page gets a new view.
  if (failedPage && failedPage !== uri) setFailedPage('')
  if (failedPage) return <View style={styles.failed}>{renderError?.(false)}</View>
  const fail = () => {
    canGoBack.current = false
    setFailedPage(uri)
    props.onError?.()
  }
  return (
    <NativeWebView
      key={lostViews}
      {...props}
      allowsInlineMediaPlayback
      androidLayerType="hardware"
      // Android only calls this for main pages, not for their pictures or frames.
      onHttpError={() => hidesErrorPages && fail()}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
      onNavigationStateChange={(page) => {
        canGoBack.current = page.canGoBack
      }}
      // The page has crashed, or Android has ended its process because memory is short. The view
      // then stays blank for ever. A crashed page isn't loaded again by itself, since it would
      // probably crash once more.
      onRenderProcessGone={({ nativeEvent: { didCrash } }) => {
        if (didCrash) return fail()
        canGoBack.current = false
        setLostViews((lost) => lost + 1)
      }}
      ref={view}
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
        renderError: () => <View style={styles.error}>{renderError(true)}</View>,
      })}
      {...(renderLoading && {
        renderLoading: () => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>,
      })}
      // Pages can only post messages if `onMessage` is set.
      {...(onMessage && {
        onMessage: ({ nativeEvent: { data, url } }: WebViewMessageEvent) =>
          onMessage({ data, url }),
      })}
    />
  )
}

const styles = StyleSheet.create({
  failed: { backgroundColor: 'white', flex: 1 },
  error: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})
