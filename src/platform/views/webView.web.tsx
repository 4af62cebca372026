import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { askForPage } from '../network/askForPage'
import { guardLinks, isUsable, pageInFrame, runInPage } from './pageInFrame'
import type { WebViewProps } from './webView'

type Status = 'asking' | 'loading' | 'loaded' | 'refused' | 'unanswered'

/**
 * A web page in a frame. Browsers can't send the source's headers for it. `injectedScript` and
 * `onNavigationRequest` only work in pages of the app's own origin. For other pages, `onLoad` gets
 * the source's address, not the final one.
 */
export const WebView = (props: WebViewProps) => {
  const { renderError, renderLoading, source, style, testID } = props
  const { uri } = source
  const [status, setStatus] = useState<Status>('asking')
  const frame = useRef<HTMLIFrameElement>(null)
  const latest = useRef(props)
  latest.current = props

  // Frames don't report errors, so this first checks whether the server has the page.
  useEffect(() => {
    let isWanted = true
    setStatus('asking')
    askForPage(uri).then((answer) => {
      if (!isWanted) return
      setStatus(answer === 'found' ? 'loading' : answer)
      if (answer !== 'found') latest.current.onError?.()
    })
    return () => {
      isWanted = false
    }
  }, [uri])

  useEffect(() => {
    const passOn = ({ data, origin, source: sender }: MessageEvent<unknown>) => {
      const isFromFrame = sender !== null && sender === frame.current?.contentWindow
      if (isFromFrame && typeof data === 'string') latest.current.onMessage?.({ data, url: origin })
    }
    window.addEventListener('message', passOn)
    return () => window.removeEventListener('message', passOn)
  }, [])

  const greetPage = (element: HTMLIFrameElement) => {
    const { injectedScript, onLoad, onNavigationRequest } = props
    const page = pageInFrame(element)
    if (page && onNavigationRequest) {
      guardLinks(page, (request) => latest.current.onNavigationRequest?.(request) ?? true)
    }
    if (page && injectedScript) runInPage(page, injectedScript)
    setStatus('loaded')
    onLoad?.(page?.location.href ?? uri)
  }

  // A frame's load event waits for the last picture, but the page can be used before.
  useEffect(() => {
    if (status !== 'loading') return
    const timer = setInterval(() => {
      if (frame.current && isUsable(frame.current)) setStatus('loaded')
    }, 50)
    return () => clearInterval(timer)
  }, [status])

  if (status === 'refused' || status === 'unanswered') {
    return renderError?.(status === 'unanswered') ?? null
  }
  return (
    <View style={[styles.container, style]} testID={testID}>
      {status !== 'asking' && (
        <iframe
          onLoad={({ currentTarget }) => greetPage(currentTarget)}
          ref={frame}
          src={uri}
          style={{ border: 0, flexGrow: 1, width: '100%' }}
          title="Web page"
        />
      )}
      {status !== 'loaded' && renderLoading && (
        <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ container: { flex: 1 } })
