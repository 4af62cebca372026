import { Component, type PropsWithChildren } from 'react'
import { ActivityIndicator, Image, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { removeQORAuthToken } from '@/auth/identityToken'
import { COLORS } from '@/components/theme/colors'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { androidPlayStoreLink } from '@/config/environment/constants'
import { environmentOf } from '@/config/environment/environmentConfig'
import { failureView } from '@/errors/failureView'
import { appVersion, isDevelopment, isTablet } from '@/platform/device'
import { hideLaunchScreen } from '@/platform/launchScreen'
import { lockOrientation } from '@/platform/orientation'
import { restartApp } from '@/platform/restart'
import { WebView } from '@/platform/webView'
import type { RootState } from '@/store/types'
import { ErrorScreen } from './ErrorScreen'
import { ForceUpgradeScreen } from './ForceUpgradeScreen'
import { isOutdated } from './isOutdated'
import { registerEnvironment } from './registerEnvironment'
import { splashStyles } from './splashStyles'
import { startFonts } from './startFonts'
import { startTexts } from './startTexts'
import { failedFor, type StartUpOutcome, startUp } from './startUp'

const connector = connect(
  ({ configState, debugState, userPreferenceState, userState }: RootState) => ({
    connectionType: userPreferenceState.connectionType,
    environment: debugState.environment,
    language: userState.language,
    upgradeMessage: getBootstrapByKey({ configState, key: 'upgrade.message.forced' }),
    versionMin: getBootstrapByKey({ configState, key: 'version.min' }),
  }),
  { registerEnvironment, startTexts, startUp },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

interface State {
  readonly outcome: StartUpOutcome | null
}

const UPGRADE_MESSAGE = 'Please update via the link below.'

const logo = isTablet()
  ? require('../../../assets/images/vuzazad-logo-large.png')
  : require('../../../assets/images/vuzazad-logo-medium.png')

const NO_ANSWER = 'The league doesn’t answer right now. Please try again in a moment.'

/** Stands before the app until it can start, and in its place when it can't. */
export class BaseSplashScreen extends Component<Props, State> {
  override state: State = { outcome: null }

  constructor(props: Props) {
    super(props)
    props.registerEnvironment()
  }

  override async componentDidMount() {
    lockOrientation(isTablet() ? 'landscape' : 'portrait')
    hideLaunchScreen()
    const [outcome] = await Promise.all([this.props.startUp(), startFonts()])
    this.setState({ outcome })
  }

  override componentDidUpdate(before: Props) {
    const { connectionType, language } = this.props
    if (before.language !== language) this.props.startTexts()
    // The next request fetches a token that names the new kind of network.
    if (before.connectionType !== connectionType) removeQORAuthToken({ removeRefreshToken: false })
  }

  private readonly tryAgain = async () => {
    this.setState({ outcome: null })
    const isRestarting = await restartApp().catch(() => false)
    if (!isRestarting) this.setState({ outcome: await failedFor(NO_ANSWER) })
  }

  override render() {
    const { outcome } = this.state
    const { children, upgradeMessage, versionMin } = this.props
    if (!isDevelopment && isOutdated(appVersion, versionMin)) {
      return (
        <ForceUpgradeScreen
          appStoreLink={androidPlayStoreLink}
          imgSrc={logo}
          message={upgradeMessage || UPGRADE_MESSAGE}
        />
      )
    }
    if (!outcome) return <Loading />
    if (outcome.kind === 'maintenance') return this.renderMaintenance()
    if (outcome.kind === 'ready') return children
    const { isOffline, reason } = outcome
    return <ErrorScreen subtitle={reason} {...failureView(isOffline)} onPress={this.tryAgain} />
  }

  renderMaintenance() {
    const { vuzazadWebPath } = environmentOf(this.props.environment)
    return (
      <SafeAreaView style={splashStyles.webViewContainer}>
        <WebView
          renderError={() => <ErrorScreen {...failureView(true)} onPress={this.tryAgain} />}
          source={{ uri: vuzazadWebPath }}
        />
      </SafeAreaView>
    )
  }
}

const Loading = () => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={splashStyles.container}>
    <Image source={logo} />
    <ActivityIndicator color={COLORS.WHITE} size="large" style={splashStyles.activityMonitor} />
  </View>
)

export const SplashScreen = connector(BaseSplashScreen)
