import {
  lazy,
  type PropsWithChildren,
  Suspense,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react'
import { ActivityIndicator, Image, type ImageSourcePropType, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { removeQORAuthToken } from '@/auth/identityToken'
import { failureView } from '@/components/errorView/failureView'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { getBootstrapByKey, getCountry } from '@/config/bootstrap/selectors'
import { getPresByProps } from '@/config/bootstrap/sponsors'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { stopListeningForConsentChanges } from '@/config/consent/consent'
import { androidPlayStoreLink } from '@/config/environment/constants'
import { HasStarted } from '@/loading/useHasStarted'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { performanceSdk } from '@/platform/services/performanceSdk'
import { appVersion, isDevelopment, isTablet } from '@/platform/system/device'
import { blockExternalDisplays } from '@/platform/system/externalDisplays'
import { hideLaunchScreen, isPictureKept } from '@/platform/system/launchScreen'
import { lockOrientation } from '@/platform/system/orientation'
import { restartApp } from '@/platform/system/restart'
import { forgetLeagues, getLastLeagues } from '@/screens/home/lastLeagues'
import { userActions } from '@/store/actionTypes/user'
import { reloadScreens } from '@/store/reloadScreens'
import type { RootState } from '@/store/types'
import { Connecting } from './Connecting'
import { ErrorScreen } from './ErrorScreen'
import { ForceUpgradeScreen } from './ForceUpgradeScreen'
import { isOutdated } from './isOutdated'
import { MaintenanceScreen } from './MaintenanceScreen'
import { promptSetPassword } from './passwordPrompt'
import { registerEnvironment } from './registerEnvironment'
import { splashStyles } from './splashStyles'
import { startFonts } from './startFonts'
import { startSdks } from './startSdks'
import { startFirstTexts, startTexts } from './startTexts'
import { failedFor, loadForNextUser, type StartUpOutcome, startUp } from './startUp'
import { updateAdobeTrackingValues } from './startUpAnalytics'
import { useChange } from './useChange'

const connector = connect(
  (state: RootState) => {
    const { configState, debugState, userPreferenceState, userState } = state
    return {
      connectionType: userPreferenceState.connectionType,
      sponsorImage: getPresByProps(getCountry(configState))?.image,
      environment: debugState.environment,
      isHomeKnown: getLastLeagues(state) !== null,
      language: userState.language,
      userStatus: userState.status,
      upgradeMessage: getBootstrapByKey({ configState, key: 'upgrade.message.forced' }),
      versionMin: getBootstrapByKey({ configState, key: 'version.min' }),
    }
  },
  {
    forgetLeagues,
    loadForNextUser,
    reloadScreens,
    promptSetPassword,
    registerEnvironment,
    startFirstTexts,
    startSdks,
    startTexts,
    startUp,
    updateAdobeTrackingValues,
  },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

const USER_CHANGES: readonly string[] = [userActions.LOGIN_SUCCESS, userActions.LOGOUT_SUCCESS]

const UPGRADE_MESSAGE = 'Please update via the link below.'

const logo = isTablet()
  ? require('../../../assets/images/vuzazad-logo-large.png')
  : require('../../../assets/images/vuzazad-logo-medium.png')

const NO_ANSWER = 'QOR Razedod isn’t responding right now. Please try again in a moment.'

/** Reacts to a sign-in or sign-out, a new language and a new connection. */
const useFollowUps = (props: Props, hasStarted: boolean) => {
  const { connectionType, language, userStatus } = props
  useChange(userStatus, () => {
    if (!USER_CHANGES.includes(userStatus)) return
    props.updateAdobeTrackingValues()
    props.promptSetPassword()
    if (hasStarted) props.loadForNextUser()
  })
  useChange(language, () => {
    props.startTexts()
    // The server sends the names of statistics and lineup slots in the user's language.
    props.reloadScreens()
  })
  // The token contains the kind of network, so the next request needs a new one. Offline, the app
  // can't get one, and a change that is sent again until the device is back needs its token.
  useChange(connectionType, () => {
    if (connectionType !== 'none') removeQORAuthToken({ removeRefreshToken: false })
  })
}

/**
 * Shown until the app has started, and instead of the app if it can't start. If the device knows
 * the user's leagues, home is shown at once and the app starts behind it.
 */
export const BaseSplashScreen = (props: Props) => {
  const { children, forgetLeagues, sponsorImage, upgradeMessage, versionMin } = props
  const [beginsAtHome, setBeginsAtHome] = useState(props.isHomeKnown)
  const [isBeginning, setBeginning] = useState(!beginsAtHome)
  const [outcome, setOutcome] = useState<StartUpOutcome | null>(null)
  useFollowUps(props, outcome?.kind === 'ready')

  const prepare = useEffectEvent(async () => {
    props.startFirstTexts()
    if (!beginsAtHome) return
    await startFonts()
    setBeginning(true)
  })
  const start = useEffectEvent(async () => {
    props.registerEnvironment()
    props.startSdks()
    lockOrientation(isTablet() ? 'landscape' : 'portrait')
    blockExternalDisplays()
    hideLaunchScreen()
    const [reached] = await Promise.all([props.startUp(), beginsAtHome || startFonts()])
    setOutcome(reached)
    if (reached.kind !== 'ready') return
    performanceSdk.tellLaunch()
    props.promptSetPassword()
    // If home was shown at once, the user may already have opened something else.
    const { name = SCREENS.HOME.KEY } = NavigationService.getCurrentRoute()
    if (reached.opensTeam && name === SCREENS.HOME.KEY)
      NavigationService.navigate(NAVIGATORS.APP, { screen: NAVIGATORS.TEAM })
  })
  useLayoutEffect(() => {
    prepare()
  }, [])
  // If home can be shown at once, it is drawn before start-up begins.
  useEffect(() => {
    if (isBeginning) start()
  }, [isBeginning])
  useEffect(() => stopListeningForConsentChanges, [])

  const tryAgain = async () => {
    setBeginsAtHome(false)
    setOutcome(null)
    const isRestarting = await restartApp().catch(() => false)
    if (!isRestarting) setOutcome(await failedFor(NO_ANSWER))
  }
  useChange(props.connectionType, () => {
    const hasWaited = outcome?.kind === 'failed' && outcome.isOffline
    if (hasWaited && props.connectionType !== 'none') tryAgain()
  })

  if (!isDevelopment && isOutdated(appVersion, versionMin)) {
    return (
      <Obstacle onShown={forgetLeagues}>
        <ForceUpgradeScreen
          appStoreLink={androidPlayStoreLink}
          imgSrc={logo}
          message={upgradeMessage || UPGRADE_MESSAGE}
        />
      </Obstacle>
    )
  }
  // The launch picture is still shown.
  if (!isBeginning) return null
  if (!outcome || outcome.kind === 'ready') {
    return (
      <HasStarted value={outcome !== null}>
        {outcome || beginsAtHome ? children : <Loading sponsorImage={sponsorImage} />}
        {outcome ? null : <Connecting />}
      </HasStarted>
    )
  }
  return (
    <Obstacle onShown={forgetLeagues}>
      {outcome.kind === 'maintenance' ? (
        <MaintenanceScreen environment={props.environment} onRetry={tryAgain} />
      ) : (
        <ErrorScreen
          subtitle={outcome.reason}
          {...failureView(outcome.isOffline)}
          onPress={tryAgain}
        />
      )}
    </Obstacle>
  )
}

/** A button for developers, whose code loads when it is first shown. If that fails, it is missing. */
const BackToProduction = lazy(() =>
  import('../navigators/ScreenOfRoute').then(
    (module) => ({ default: module.BackToProduction }),
    () => ({ default: () => null }),
  ),
)

interface ObstacleProps extends PropsWithChildren {
  readonly onShown: () => void
}

/** Shown instead of the app. */
const Obstacle = ({ children, onShown }: ObstacleProps) => {
  // `onShown` makes the next start wait for the servers, instead of showing the last known home.
  useEffect(() => {
    onShown()
  }, [onShown])
  return (
    <>
      {children}
      {appEnv() === AppEnvironments.Store ? null : (
        <Suspense fallback={null}>
          <BackToProduction />
        </Suspense>
      )}
    </>
  )
}

interface LoadingProps {
  readonly sponsorImage: ImageSourcePropType | undefined
}

const Loading = ({ sponsorImage }: LoadingProps) => {
  // With a sponsor, the logo is higher up than in the launch picture.
  const showsLaunchPicture = isPictureKept && !sponsorImage
  return (
    <View
      accessibilityLabel="Loading"
      accessibilityRole="progressbar"
      style={[splashStyles.container, showsLaunchPicture && splashStyles.clear]}
    >
      {showsLaunchPicture ? null : <Image source={logo} />}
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
}

export const SplashScreen = connector(BaseSplashScreen)
