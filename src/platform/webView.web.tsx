/*
 * Shows a page in an iframe once the server has been asked for it. The status goes from 'asking'
 * to 'loading' when the server answers, and to 'loaded' on the frame's load event; without an
 * answer it ends in 'failed', and `renderError` takes the place of the whole view. Another `uri`
 * starts again from 'asking', which takes the old frame away.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pageAnswers } from './pageAnswers'
import type { WebViewProps } from './webView'

type Status = 'asking' | 'loading' | 'loaded' | 'failed'

/** A web page inside the app. A browser sends no headers with a frame. */
export const WebView = (props: WebViewProps) => {
  const { onLoad, renderError, renderLoading, source, style, testID } = props
  const { uri } = source
  const [status, setStatus] = useState<Status>('asking')
  const frame = useRef<HTMLIFrameElement>(null)
  // Lets the effects below call the callbacks of the last render without running again for each
  // new function.
  const latest = useRef(props)
  latest.current = props

  // A frame doesn't tell whether its page came, so that the server is asked first.
  useEffect(() => {
    // Belongs to one run of the effect: if `uri` changes from A to B first, A's late answer is
    // dropped.
    let isWanted = true
    setStatus('asking')
    pageAnswers(uri).then((doesAnswer) => {
      if (!isWanted) return
      setStatus(doesAnswer ? 'loading' : 'failed')
      if (!doesAnswer) latest.current.onError?.()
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

  // Stands after all hooks, so that a new `uri` can still restart the check from here.
  if (status === 'failed') return renderError?.() ?? null
  return (
    <View style={[styles.container, style]} testID={testID}>
      {status !== 'asking' && (
        <iframe
          onLoad={() => {
            setStatus('loaded')
            onLoad?.()
          }}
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
