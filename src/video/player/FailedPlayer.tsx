import { StyleSheet, View } from 'react-native'
import { Skip } from '../controls/buttons/Skip'
import { Error as ErrorView } from '../controls/error/ErrorView'
import { Close } from '../controls/info/windowButtons'
import {
  DEFAULT_ERROR_BUTTON_TEXT,
  DEFAULT_ERROR_MESSAGE,
  DEFAULT_ERROR_MESSAGE_AUDIO,
  RELOAD_ERROR_BUTTON_TEXT,
} from '../errors'
import type { PlayerShell } from './PlayerShell'

interface Props {
  readonly shell: PlayerShell
}

/** Says what has become of the video, and offers another try or another video. */
export const FailedPlayer = ({ shell }: Props) => {
  const { canReload, props, state } = shell
  const { body, errorCode, headline, message } = state.errorMessage ?? {}
  const usual = props.audio ? DEFAULT_ERROR_MESSAGE_AUDIO : DEFAULT_ERROR_MESSAGE
  const close = () => shell.close()
  return (
    <View style={styles.place}>
      <ErrorView
        buttonText={canReload ? RELOAD_ERROR_BUTTON_TEXT : DEFAULT_ERROR_BUTTON_TEXT}
        errorCode={errorCode}
        // A player inside a page has nothing to close.
        hideRetryButton={props.inline && !canReload}
        message={errorCode ? { body, headline } : message || usual}
        onPress={canReload ? () => shell.reload() : close}
      />
      {canReload && !props.inline ? <Close onPress={close} style={styles.close} /> : null}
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
