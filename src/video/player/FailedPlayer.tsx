/*
 * Turns the shell's error state into a message and one main button, whose label and action are
 * chosen together: sign-in first, then reload, then close. A separate close button appears when
 * the main one does something else, and the skip buttons follow what the shell allows.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { i18nService } from '@/i18n/i18nService'
import { Skip } from '../controls/buttons/Skip'
import { Error as ErrorView } from '../controls/error/ErrorView'
import { Close } from '../controls/info/windowButtons'
import {
  DEFAULT_ERROR_BUTTON_TEXT,
  DEFAULT_ERROR_MESSAGE,
  DEFAULT_ERROR_MESSAGE_AUDIO,
  RELOAD_ERROR_BUTTON_TEXT,
} from '../errors'
import { signInForFilm } from '../hero/signInForFilm'
import type { PlayerShell } from './PlayerShell'
import { tvProviderOf } from './tvProvider'

interface Props {
  readonly shell: PlayerShell
}

/** Shows the error and what may help: a reload, a sign-in with a TV provider or another video. */
export const FailedPlayer = ({ shell }: Props) => {
  const { props, reloads, state } = shell
  const { canReload } = reloads
  const { bottom, top } = useSafeAreaInsets()
  const { body, errorCode, headline, message } = state.errorMessage ?? {}
  const usual = props.audio ? DEFAULT_ERROR_MESSAGE_AUDIO : DEFAULT_ERROR_MESSAGE
  const close = () => shell.close()
  // `signInForFilm` acts on the film shown by `heroes`, so an inline player gets no offer.
  const isOffer = Boolean(state.errorMessage?.needsProvider) && !props.inline
  // Passes a function because the provider must be looked up after the sign-in screens have
  // closed, not at the press.
  const signIn = () => signInForFilm(() => tvProviderOf(props.getClientInfo) !== undefined)
  // After a reload made with a connection, `canReload` stays false until the video plays, so a
  // second failure in a row shows the close button instead.
  const [buttonText, press] = isOffer
    ? [i18nService.t('watchScreen.signInWithProvider'), signIn]
    : canReload
      ? [RELOAD_ERROR_BUTTON_TEXT, () => reloads.reload()]
      : [DEFAULT_ERROR_BUTTON_TEXT, close]
  // Margins also move the absolutely placed buttons, which are positioned within this view.
  return (
    // Stories extend behind the system's bars.
    <View style={[styles.place, props.isVertical && { marginBottom: bottom, marginTop: top }]}>
      <ErrorView
        buttonText={buttonText}
        errorCode={errorCode}
        // A player inside a page can't be closed.
        hideRetryButton={props.inline && !canReload}
        message={message || (errorCode ? { body, headline } : usual)}
        onPress={press}
      />
      {(canReload || isOffer) && !props.inline ? (
        <Close onPress={close} style={styles.close} />
      ) : null}
      {shell.canSkip(false) ? (
        <Skip direction="backward" onPress={() => shell.skip(false)} style={styles.previous} />
      ) : null}
      {shell.canSkip(true) ? <Skip onPress={() => shell.skip(true)} style={styles.next} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  close: { position: 'absolute', right: 16, top: 16 },
  next: { bottom: 0, position: 'absolute', right: 0 },
  place: { flex: 1 },
  previous: { bottom: 0, left: 0, position: 'absolute' },
})
