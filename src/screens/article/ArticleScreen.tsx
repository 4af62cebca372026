import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { NavigationService } from '@/navigation/NavigationService'
import { useShown } from '@/navigation/useShown'
import { useStillWanted } from '@/navigation/useStillWanted'
import { canOpenUrl, openUrl } from '@/platform/system/links'
import { type NavigationRequest, type PageMessage, WebView } from '@/platform/views/webView'
import type { RootState } from '@/store/types'
import type { ListedVideo } from '@/video/shapeVideoItem'
import { Video } from '@/video/Video'
import { isOwnPage } from '../webView/isOwnPage'
import { findPage } from './findPage'
import { isForBrowser, judgeRequest } from './pageRequests'
import { readVideo, TAKE_OVER_VIDEOS } from './pageVideos'

interface OfRoute {
  readonly category: string
  readonly siteSubsection: string
  readonly title: string
  readonly url: string
}

const connector = connect((state: RootState, { url }: OfRoute) => ({
  adobeTracking: state.userPreferenceState.adobeTracking,
  closedCaptioning: state.userState.closedCaptioning,
  isOwn: isOwnPage(url, state),
  isStaging: state.debugState.environment === 'staging',
}))

type Props = ConnectedProps<typeof connector> & OfRoute

const openOutside = async (url: string) => {
  if (await canOpenUrl(url)) await openUrl(url)
}

const ANALYTICS = { pageDetail: 'article', siteSection: 'home', siteSubsection: 'news' }

/** An article of the league's site. Its videos play in the app's own player. */
export const BaseArticleScreen = ({ adobeTracking, closedCaptioning, ...view }: Props) => {
  /** What the user wants to read: the article, or what a link in it leads to. */
  const [wanted, setWanted] = useState({ isSought: true, url: view.url })
  /** What the web view shows; '' until the article is found. Another `times` begins it anew. */
  const [{ redirectUrl, times }, setShown] = useState({ redirectUrl: '', times: 0 })
  const [status, setStatus] = useState<'loading' | 'shown' | 'refused'>('loading')
  /** What the user watches, in the app's own player. */
  const [playlist, setPlaylist] = useState<readonly ListedVideo[]>([])
  /** Where the page in view was found in the end. */
  const pageUrl = useRef('')
  /** The address of the page whose video the user watches. */
  const videoPage = useRef('')
  const ask = useStillWanted()

  const seek = (url: string) => {
    setStatus('loading')
    setWanted({ isSought: true, url })
  }

  const show = (address: string) => {
    setStatus('loading')
    // The web view takes no address twice, though it may have gone back by itself since.
    setShown((shown) => ({
      redirectUrl: address,
      times: shown.times + Number(shown.redirectUrl === address),
    }))
  }

  const leave = (url: string) => {
    // What no app on the device can open stays closed.
    openOutside(url).catch(() => undefined)
    if (redirectUrl) setStatus('shown')
    else NavigationService.goBack()
  }

  const find = async () => {
    if (!view.isOwn) return leave(wanted.url)
    const isWanted = ask()
    const address = await findPage(wanted.url, { ...adobeTracking, ...view })
    if (!isWanted()) return
    setWanted({ ...wanted, isSought: false })
    if (address === null) setStatus('refused')
    else if (isForBrowser(address)) leave(wanted.url)
    else show(address)
  }
  // Addresses come from links, too. A script's address would run inside the app, and a foreign page
  // could pose as one of the league's.
  const isPage = VALID_URL_REGEX.test(view.url)
  useShown(isPage && wanted.isSought, find, [wanted.url])

  const onLoad = (url: string) => {
    pageUrl.current = url
    setStatus('shown')
  }

  const onMessage = (message: PageMessage) => {
    const video = readVideo(message, pageUrl.current)
    if (!video) return
    videoPage.current = redirectUrl
    setPlaylist([video])
  }

  const onNavigationRequest = (request: NavigationRequest) => {
    const verdict = judgeRequest(request, { isLoading: status === 'loading', redirectUrl })
    if (verdict === 'leave') leave(request.url)
    if (verdict === 'decorate') seek(request.url)
    return verdict === 'load'
  }

  /** Some pages open another one at the press on their video. */
  const returnToVideoPage = () => {
    ask()
    setWanted({ ...wanted, isSought: false })
    if (videoPage.current === redirectUrl) setStatus('shown')
    else show(videoPage.current)
  }

  const onDismissVideo = () => {
    setPlaylist([])
    returnToVideoPage()
  }

  const tryAgain = () => seek(wanted.url)

  if (!isPage) return <ErrorView {...failureView(false)} />
  if (status === 'refused') return <ErrorView {...failureView(false)} onPress={tryAgain} />
  return (
    <View style={styles.screen}>
      {redirectUrl ? (
        <WebView
          injectedScript={TAKE_OVER_VIDEOS}
          key={times}
          onError={() => setStatus('shown')}
          onLoad={onLoad}
          onMessage={onMessage}
          onNavigationRequest={onNavigationRequest}
          renderError={() => <ErrorView {...failureView(true)} onPress={tryAgain} />}
          source={{ uri: redirectUrl }}
          testID="article"
        />
      ) : null}
      {status === 'loading' ? <ScreenLoading style={StyleSheet.absoluteFill} /> : null}
      {playlist.length ? (
        <Video
          adConfig={{ iuSection: 'video/news/article', section: 'article', title: view.title }}
          analytics={ANALYTICS}
          defaultClosedCaptionEnabled={closedCaptioning || undefined}
          onDismiss={onDismissVideo}
          playlist={playlist}
          staging={view.isStaging}
        />
      ) : null}
    </View>
  )
}

export const ArticleScreen = connector(BaseArticleScreen)

const styles = StyleSheet.create({ screen: { flex: 1 } })
