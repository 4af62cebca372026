/*
 * Draws a layer over the app whenever an account page is open or children are given. The page
 * comes from accountPage, outside React's state, and takes precedence over the children. Messages
 * and closing go back to the page object, whose owner then removes it from accountPage; the host
 * never does so itself.
 */
import { type PropsWithChildren, useSyncExternalStore } from 'react'
import {
  ActivityIndicator,
  KeyboardAvoidingView,
  Pressable,
  StatusBar,
  StyleSheet,
  Text,
  View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { readAsAlert } from '../system/screenReader'
import { Layer } from '../views/layer'
import { WebView } from '../views/webView'
import { accountPage } from './accountPage'

/**
 * Covers the app with the account site's page that `accountPage` has opened, otherwise with
 * `children`.
 */
export const AccountPageHost = ({ children }: PropsWithChildren) => {
  // Opening, replacing or closing a page redraws the host through this subscription. The address
  // is also the web view's key, so another address mounts a new web view instead of reusing the
  // old one.
  const page = useSyncExternalStore(accountPage.subscribe, accountPage.current)
  const { bottom, top } = useSafeAreaInsets()
  // Returns only after the hooks above, which React needs in the same order on every render.
  if (!page && !children) return null

  // Goes through the page's own onClose, so that whoever opened it learns of it: signInOnPage
  // rejects its promise there. With children alone the layer gets no close handler.
  const close = () => page?.onClose()
  return (
    <Layer accessibilityLabel="Sign in" animationType="slide" onClose={page ? close : undefined}>
      {/* `KeyboardAvoidingView` replaces its own `paddingBottom`. */}
      <View style={[styles.page, { paddingBottom: bottom, paddingTop: top }]}>
        <KeyboardAvoidingView behavior="padding" style={styles.content}>
          <StatusBar barStyle="dark-content" />
          {page ? (
            <WebView
              hidesErrorPages
              key={page.uri}
              onMessage={(message) => page.onMessage(message)}
              renderError={(isOffline) => (
                <Notice onClose={close} text={isOffline ? CANNOT_OPEN : FAILED} />
              )}
              renderLoading={() => <Notice onClose={close} />}
              source={{ uri: page.uri }}
              testID="ACCOUNT_PAGE"
            />
          ) : (
            children
          )}
        </KeyboardAvoidingView>
      </View>
    </Layer>
  )
}

const CANNOT_OPEN = 'We couldn’t open the sign-in page. Check your connection and try again.'
const FAILED = 'Something went wrong. Close this page and try again.'

interface NoticeProps {
  /** Missing while the page is loading. */
  readonly text?: string
  readonly onClose: () => void
}

/**
 * Without text it shows the spinner, so a failure must bring text. The Close button is there in
 * both cases, so a page that never finishes loading can still be left.
 */
const Notice = ({ onClose, text }: NoticeProps) => (
  <View style={styles.notice}>
    {text ? (
      <Text {...readAsAlert} style={styles.text}>
        {text}
      </Text>
    ) : (
      <ActivityIndicator accessibilityLabel="Loading" color={INK} size="large" />
    )}
    <Pressable onPress={onClose} role="button" style={styles.close}>
      <Text style={styles.text}>Close</Text>
    </Pressable>
  </View>
)

const INK = '#011A36'

const styles = StyleSheet.create({
  page: { backgroundColor: 'white', flex: 1 },
  content: { flex: 1 },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'white',
    gap: 24,
    justifyContent: 'center',
    padding: 24,
  },
  text: { color: INK, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  close: {
    borderColor: INK,
    borderRadius: 24,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 32,
  },
})
