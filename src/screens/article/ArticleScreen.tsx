import { PureComponent } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { NavigationService } from '@/navigation/NavigationService'
import { httpRequest } from '@/platform/network/http'
import { canOpenUrl, openUrl } from '@/platform/system/links'
import { type NavigationRequest, type PageMessage, WebView } from '@/platform/views/webView'
import type { RootState } from '@/store/types'
import { Video } from '@/video/Video'
import type { VideoItem } from '@/video/videoItems'
import { isForBrowser, judgeRequest } from './pageRequests'
import { readVideo, TAKE_OVER_VIDEOS } from './pageVideos'
import { withTrackingParams } from './withTrackingParams'

const connector = connect(({ debugState, userPreferenceState, userState }: RootState) => ({
  adobeTracking: userPreferenceState.adobeTracking,
  closedCaptioning: userState.closedCaptioning,
  isStaging: debugState.environment === 'staging',
}))

interface OfRoute {
  readonly category: string
  readonly siteSubsection: string
  readonly title: string
  readonly url: string
}

type Props = ConnectedProps<typeof connector> & OfRoute

interface State {
  readonly isLoading: boolean
  /** What the user watches, in the app's own player. */
  readonly playlist: readonly VideoItem[]
  /** The address that the web view shows; '' until the article is found. */
  readonly redirectUrl: string
}

const START: State = { isLoading: true, playlist: [], redirectUrl: '' }

const ANALYTICS = { pageDetail: 'article', siteSection: 'home', siteSubsection: 'news' }

/** A server that takes longer to say where the page is shows it just as well. */
const REDIRECT_LIMIT = 5000

const followRedirect = async (address: string) => {
  const { status, url } = await httpRequest(address, { method: 'HEAD', timeout: REDIRECT_LIMIT })
  return status >= 200 && status < 300 ? url : address
}

const openOutside = async (url: string) => {
  if (await canOpenUrl(url)) await openUrl(url)
}

/** An article of the league's site. Its videos play in the app's own player. */
export class BaseArticleScreen extends PureComponent<Props, State> {
  override state = START

  private latestSearch = 0
  /** What the user wants to read: the article, or what a link in it leads to. */
  private wantedUrl = this.props.url
  /** Where the page in view was found in the end. */
  private pageUrl = ''
  /** The address of the page whose video the user watches. */
  private videoPage = ''

  override componentDidMount() {
    if (!this.state.redirectUrl) this.findArticle()
  }

  override componentWillUnmount() {
    this.latestSearch += 1
  }

  private async decorate(address: string) {
    const { adobeTracking, ...view } = this.props
    const decorated = withTrackingParams(address, { ...adobeTracking, ...view })
    return AdobeOmniture.visitorAppend(decorated).catch(() => decorated)
  }

  private readonly findArticle = async () => {
    const url = this.wantedUrl
    if (!VALID_URL_REGEX.test(url)) return
    const search = ++this.latestSearch
    // The page itself may come where its server doesn't answer the question.
    const address = await followRedirect(await this.decorate(url)).catch(() => url)
    if (search !== this.latestSearch) return
    if (!isForBrowser(address)) return this.show(address)
    this.leave(url)
    NavigationService.goBack()
  }

  /** Nobody waits for a page that has been in view before. */
  private show(redirectUrl: string) {
    this.setState({ isLoading: redirectUrl !== this.pageUrl, redirectUrl })
  }

  private readonly showNext = async (url: string) => {
    const address = await this.decorate(url)
    if (address === this.state.redirectUrl) return
    this.wantedUrl = url
    // The web view first gets its answer about the page that it asked for.
    requestAnimationFrame(() => this.show(address))
  }

  private leave(url: string) {
    this.setState({ isLoading: false })
    // What no app on the device can open stays closed.
    openOutside(url).catch(() => undefined)
  }

  private readonly tryAgain = () => {
    this.pageUrl = ''
    this.setState(START)
    this.findArticle()
  }

  private readonly onLoad = (url: string) => {
    this.pageUrl = url
    this.setState({ isLoading: false })
  }

  private readonly onError = () => this.setState({ isLoading: false })

  private readonly onMessage = (message: PageMessage) => {
    const video = readVideo(message, this.pageUrl)
    if (!video) return
    this.videoPage = this.state.redirectUrl
    this.setState({ playlist: [video] })
  }

  private readonly onNavigationRequest = (request: NavigationRequest) => {
    const verdict = judgeRequest(request, this.state)
    if (verdict === 'leave') this.leave(request.url)
    if (verdict === 'decorate') this.showNext(request.url)
    return verdict === 'load'
  }

  /** Some pages open another one at the press on their video. */
  private readonly returnToVideoPage = () => {
    if (this.videoPage !== this.state.redirectUrl) this.show(this.videoPage)
  }

  private readonly onDismissVideo = () => {
    this.setState({ playlist: [] })
    this.returnToVideoPage()
  }

  private renderVideo() {
    const { closedCaptioning = false, isStaging, title } = this.props
    return (
      <Video
        adConfig={{ iuSection: 'video/news/article', section: 'article', title }}
        analytics={ANALYTICS}
        defaultClosedCaptionEnabled={closedCaptioning}
        onDismiss={this.onDismissVideo}
        onDock={this.returnToVideoPage}
        playlist={this.state.playlist}
        staging={isStaging}
      />
    )
  }

  override render() {
    const { isLoading, playlist, redirectUrl } = this.state
    // Addresses come from links, too, and a script's address would run inside the app.
    if (!VALID_URL_REGEX.test(this.props.url)) return <ErrorView {...failureView(false)} />
    return (
      <View style={styles.screen}>
        {redirectUrl ? (
          <WebView
            injectedScript={TAKE_OVER_VIDEOS}
            onError={this.onError}
            onLoad={this.onLoad}
            onMessage={this.onMessage}
            onNavigationRequest={this.onNavigationRequest}
            renderError={() => <ErrorView {...failureView(true)} onPress={this.tryAgain} />}
            source={{ uri: redirectUrl }}
            testID="article"
          />
        ) : null}
        {isLoading ? <ScreenLoading style={StyleSheet.absoluteFill} /> : null}
        {playlist.length ? this.renderVideo() : null}
      </View>
    )
  }
}

export const ArticleScreen = connector(BaseArticleScreen)

const styles = StyleSheet.create({ screen: { flex: 1 } })
