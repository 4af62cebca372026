import { Component, type PropsWithChildren } from 'react'
import { ActivityIndicator, Image, type ImageSourcePropType, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { removeQORAuthToken } from '@/auth/identityToken'
import { failureView } from '@/components/errorView/failureView'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { getBootstrapByKey, getCountry } from '@/config/bootstrap/selectors'
import { stopListeningForConsentChanges } from '@/config/consent/consent'
import { androidPlayStoreLink } from '@/config/environment/constants'
import { environmentOf } from '@/config/environment/environmentConfig'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { appVersion, isDevelopment, isTablet } from '@/platform/system/device'
import { hideLaunchScreen } from '@/platform/system/launchScreen'
import { lockOrientation } from '@/platform/system/orientation'
import { restartApp } from '@/platform/system/restart'
import { WebView } from '@/platform/views/webView'
import { userActions } from '@/store/actionTypes/user'
import type { RootState } from '@/store/types'
import { ErrorScreen } from './ErrorScreen'
import { ForceUpgradeScreen } from './ForceUpgradeScreen'
import { isOutdated } from './isOutdated'
import { promptSetPassword } from './passwordPrompt'
import { registerEnvironment } from './registerEnvironment'
import { splashStyles } from './splashStyles'
import { getPresByProps } from './sponsors'
import { startFonts } from './startFonts'
import { startSdks } from './startSdks'
import { startTexts } from './startTexts'
import { failedFor, type StartUpOutcome, startUp } from './startUp'
import { updateAdobeTrackingValues } from './startUpAnalytics'

const connector = connect(
  ({ configState, debugState, userPreferenceState, userState }: RootState) => ({
    connectionType: userPreferenceState.connectionType,
    sponsorImage: getPresByProps(getCountry(configState))?.image,
    environment: debugState.environment,
    language: userState.language,
    userStatus: userState.status,
    upgradeMessage: getBootstrapByKey({ configState, key: 'upgrade.message.forced' }),
    versionMin: getBootstrapByKey({ configState, key: 'version.min' }),
  }),
  {
    promptSetPassword,
    registerEnvironment,
    startSdks,
    startTexts,
    startUp,
    updateAdobeTrackingValues,
  },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

interface State {
  readonly outcome: StartUpOutcome | null
}

const USER_CHANGES: readonly string[] = [userActions.LOGIN_SUCCESS, userActions.LOGOUT_SUCCESS]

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
    props.startSdks()
  }

  override async componentDidMount() {
    lockOrientation(isTablet() ? 'landscape' : 'portrait')
    hideLaunchScreen()
    const [outcome] = await Promise.all([this.props.startUp(), startFonts()])
    this.setState({ outcome })
    if (outcome.kind !== 'ready') return
    this.props.promptSetPassword()
    if (outcome.opensTeam) NavigationService.navigate(NAVIGATORS.APP, { screen: NAVIGATORS.TEAM })
  }

  override componentDidUpdate(before: Props) {
    const { connectionType, language, userStatus } = this.props
    if (before.userStatus !== userStatus && USER_CHANGES.includes(userStatus)) this.meetUser()
    if (before.language !== language) this.props.startTexts()
    // The next request fetches a token that names the new kind of network.
    if (before.connectionType !== connectionType) removeQORAuthToken({ removeRefreshToken: false })
  }

  override componentWillUnmount() {
    stopListeningForConsentChanges()
  }

  private meetUser() {
    this.props.updateAdobeTrackingValues()
    this.props.promptSetPassword()
  }

  private readonly tryAgain = async () => {
    this.setState({ outcome: null })
    const isRestarting = await restartApp().catch(() => false)
    if (!isRestarting) this.setState({ outcome: await failedFor(NO_ANSWER) })
  }

  override render() {
    const { outcome } = this.state
    const { children, sponsorImage, upgradeMessage, versionMin } = this.props
    if (!isDevelopment && isOutdated(appVersion, versionMin)) {
      return (
        <ForceUpgradeScreen
          appStoreLink={androidPlayStoreLink}
          imgSrc={logo}
          message={upgradeMessage || UPGRADE_MESSAGE}
        />
      )
    }
    if (!outcome) return <Loading sponsorImage={sponsorImage} />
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

interface LoadingProps {
  readonly sponsorImage: ImageSourcePropType | undefined
}

const Loading = ({ sponsorImage }: LoadingProps) => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={splashStyles.container}>
    <Image source={logo} />
    {sponsorImage && (
      <>
        <View style={splashStyles.presByTextContainer}>
          <Text style={splashStyles.presByText}>Presented By</Text>
        </View>
        <Image resizeMode="contain" source={sponsorImage} style={splashStyles.presByImage} />
      </>
    )}
    <ActivityIndicator color={COLORS.WHITE} size="large" style={splashStyles.activityMonitor} />
  </View>
)

export const SplashScreen = connector(BaseSplashScreen)
