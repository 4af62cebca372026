import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { QORID_WEBVIEW_EVENT_TYPES } from '@/auth/accountPageEvents'
import { logout } from '@/auth/session'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { navigationStyles } from '@/components/header/navigationStyles'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { COLORS } from '@/components/theme/colors'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { environmentOf } from '@/config/environment/environmentConfig'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { openUrl } from '@/platform/system/links'
import { type PageMessage, WebView } from '@/platform/views/webView'
import type { RootState } from '@/store/types'
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { promptUserToSignInAfterGettingLoggedOut } from './accountPrompts'
import { isOwnPage } from './isOwnPage'
import { webPageAddress } from './webPageAddress'

interface OwnProps {
  readonly headers?: Record<string, string>
  readonly uri: string
}

const connector = connect(
  (state: RootState, { uri }: OwnProps) => ({
    environment: state.debugState.environment,
    isOwn: isOwnPage(uri, state),
  }),
  { logout },
)

type Props = ConnectedProps<typeof connector> & OwnProps

interface Effect {
  readonly signsOut?: true
  readonly goesHome?: true
  /** Whether the user is asked to sign in again when they leave the page. */
  readonly wantsUserBack?: true
}

/** Message of an account page → what the app does. */
const EFFECTS = new Map<unknown, Effect>([
  [QORID_WEBVIEW_EVENT_TYPES.ACCOUNT_DELETED, { signsOut: true, goesHome: true }],
  [
    QORID_WEBVIEW_EVENT_TYPES.LOGOUT_SUCCESS,
    { signsOut: true, goesHome: true, wantsUserBack: true },
  ],
  [QORID_WEBVIEW_EVENT_TYPES.PASSWORD_UPDATED, { signsOut: true, wantsUserBack: true }],
  [QORID_WEBVIEW_EVENT_TYPES.CLOSE_WEB_VIEW, { goesHome: true }],
])

const hostOf = (url: string) => (URL.canParse(url) ? new URL(url).host : null)

/** Only messages from the account site have an effect. */
const effectOf = ({ data, url }: PageMessage, accountSite: string): Effect => {
  if (hostOf(url) !== hostOf(accountSite)) return {}
  // Pages may also post texts that aren't JSON.
  const message = parseJson(data)
  return (isRecord(message) && EFFECTS.get(message.type)) || {}
}

const useWebPageAddress = (uri: string) => {
  const [address, setAddress] = useState('')
  const ask = useStillWanted()
  useShown(true, async () => {
    const isWanted = ask()
    const next = await webPageAddress(uri)
    if (isWanted()) setAddress(next)
  }, [uri])
  return address
}

const Loading = () => (
  <View style={navigationStyles.activityIndicatorContainer}>
    <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
  </View>
)

export const BaseWebViewScreen = (props: Props) => {
  const { environment, headers, isOwn, logout: signOut, uri } = props
  const isPage = VALID_URL_REGEX.test(uri)
  // Links can open any address here, with any title. Pages of other sites open in the browser,
  // since they could pretend to be the league's and ask for a password.
  useShown(isPage && !isOwn, async () => {
    await openUrl(uri).catch(() => undefined)
    NavigationService.goBack(SCREENS.WEB_VIEW.KEY)
  })
  const address = useWebPageAddress(uri)
  /** The sign-out after which the user is asked to sign in again, when they leave the page. */
  const signOutToReturn = useRef<Promise<void>>(undefined)
  const [tries, setTries] = useState(0)
  const tryAgain = () => setTries(tries + 1)
  useEffect(
    () => () => {
      // On a slow network, the sign-out can still be under way, and would end a new sign-in.
      signOutToReturn.current?.then(promptUserToSignInAfterGettingLoggedOut)
      // An error view can hide the screen for a while, which also runs this cleanup.
      signOutToReturn.current = undefined
    },
    [],
  )

  const onMessage = (message: PageMessage) => {
    const effect = effectOf(message, environmentOf(environment).qorIdPath)
    if (effect.signsOut) {
      // The account is already signed out, so the user isn't told if this fails.
      const end = signOut().catch(() => undefined)
      if (effect.wantsUserBack) signOutToReturn.current = end
    }
    if (effect.goesHome) NavigationService.navigate(SCREENS.HOME.KEY)
  }

  // A link can contain any address. A `javascript:` one would run inside the app.
  if (!isPage) return <ErrorView {...failureView(false)} />
  if (!address || !isOwn) return null
  return (
    <ScreenContainer avoidKeyboard>
      <WebView
        goesBack
        key={tries}
        onMessage={onMessage}
        renderError={(isOffline) => <ErrorView {...failureView(isOffline)} onPress={tryAgain} />}
        renderLoading={Loading}
        source={{ uri: address, ...(headers && { headers }) }}
        testID="webView"
      />
    </ScreenContainer>
  )
}

export const WebViewScreen = connector(BaseWebViewScreen)
