import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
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

/** An article on the league's site. Its videos play in the app's player. */
export const BaseArticleScreen = ({ adobeTracking, closedCaptioning, ...view }: Props) => {
  /** The requested page: the article, or one that a link in it opens. */
  const [wanted, setWanted] = useState({ isSought: true, url: view.url })
  /** The web view's page; '' until the article is found. Changing `times` remounts the web view. */
  const [{ redirectUrl, times }, setShown] = useState({ redirectUrl: '', times: 0 })
  const [status, setStatus] = useState<'loading' | 'shown' | 'refused'>('loading')
  const [playlist, setPlaylist] = useState<readonly ListedVideo[]>([])
  /** The shown page's final address, after redirects. */
  const pageUrl = useRef('')
  /** Address of the page with the playing video. */
  const videoPage = useRef('')
  const ask = useStillWanted()

  const seek = (url: string) => {
    setStatus('loading')
    setWanted({ isSought: true, url })
  }

  const show = (address: string) => {
    setStatus('loading')
    // The web view doesn't load the same address again, even if it has gone back since.
    setShown((shown) => ({
      redirectUrl: address,
      times: shown.times + Number(shown.redirectUrl === address),
    }))
  }

  const leave = (url: string) => {
    // No message is shown if the page can't be opened.
    openOutside(url).catch(() => undefined)
    if (redirectUrl) setStatus('shown')
    else NavigationService.goBack(SCREENS.ARTICLE.KEY)
  }

  const find = async () => {
    // Links into the app can name any address. A page of another site could pass for the league's.
    if (!view.isOwn) return leave(wanted.url)
    const isWanted = ask()
    const address = await findPage(wanted.url, { ...adobeTracking, ...view })
    if (!isWanted()) return
    setWanted({ ...wanted, isSought: false })
    if (address === null) setStatus('refused')
    else if (isForBrowser(address)) leave(wanted.url)
    else show(address)
  }
  // The address may come from a link outside the app. Only web pages are loaded, never scripts.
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

  /** Some pages open another page when their video is pressed. */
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
    <ScreenContainer>
      {redirectUrl ? (
        <WebView
          injectedScript={TAKE_OVER_VIDEOS}
          key={times}
          onError={() => setStatus('shown')}
          onLoad={onLoad}
          onMessage={onMessage}
          onNavigationRequest={onNavigationRequest}
          renderError={(isOffline) => <ErrorView {...failureView(isOffline)} onPress={tryAgain} />}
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
    </ScreenContainer>
  )
}

export const ArticleScreen = connector(BaseArticleScreen)
