/*
 * Draws the choice between this device and the televisions that `caster` has found. The shared
 * `receiverChoice` holds the open choice along with the event emitter of the player that asked,
 * and a player draws the sheet if that emitter is its own. Choosing a row connects or leaves
 * through `caster` and then clears `receiverChoice`, which removes the sheet. The session is read
 * straight from `caster`, so its changes redraw the rows and the progress line.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { OptionRow } from '@/components/dropdown/OptionRow'
import { OptionSheet } from '@/components/dropdown/OptionSheet'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { caster } from '@/platform/services/casting/caster'
import type { CastDevice } from '@/platform/services/casting/messages'
import { isolateName } from '@/util/isolateName'
import type { EventEmitter } from '../framework/EventEmitter'
import { EVENTS } from '../framework/events'
import { CastLoss } from './CastLoss'
import { chooseReceiver, receiverChoice } from './chooseReceiver'

/**
 * Its empty `value` stands for no receiver; the press handler, not this value, decides what
 * happens.
 */
const HERE = { label: 'This device', value: '' }

const close = () => receiverChoice.set(undefined)

/**
 * Mounted anew for each opening by `ReceiverChoice`, so a failure from an earlier opening is gone.
 */
const Choices = ({ isOffer }: { readonly isOffer: boolean }) => {
  const { devices, receiver, state } = useSyncExternalStore(caster.onSession, caster.getSession)
  const [failure, setFailure] = useState('')
  // The sheet stays open while the connection is being made, so that progress can be read, and
  // after a failure, so that the user can try again or pick another row.
  const connect = async (device: CastDevice) => {
    setFailure('')
    try {
      await caster.connect(device)
      close()
    } catch (error) {
      setFailure(
        error instanceof Error ? error.message : 'Your TV isn’t responding. Check that it’s on.',
      )
    }
  }
  // Without a receiver there is nothing to leave, and the press merely closes the sheet.
  const stay = () => {
    if (receiver) caster.leave()
    close()
  }
  const question = isOffer ? 'Want to watch on your TV?' : 'Where do you want to watch?'
  // One line carries three messages: a failure hides the progress, and the hint that no TVs were
  // found appears when both are empty and `devices` is too.
  const progress =
    state === 'CONNECTING' && receiver ? `Connecting to ${isolateName(receiver.name)}…` : ''
  return (
    <OptionSheet
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.question}>
            {question}
          </Text>
          <Text accessibilityLiveRegion="polite" style={failure ? styles.failure : styles.progress}>
            {failure || progress || (devices.length ? '' : 'No TVs found. Check that yours is on.')}
          </Text>
        </View>
      }
      label="TVs"
      onClose={close}
      visible
    >
      <OptionRow isCurrent={!receiver} onPress={stay} option={HERE} />
      {devices.map((device) => (
        <OptionRow
          isCurrent={device.id === receiver?.id}
          key={device.id}
          onPress={device.id === receiver?.id ? close : () => connect(device)}
          option={{ label: device.name, value: device.id }}
        />
      ))}
    </OptionSheet>
  )
}

/** Lets the user return from the television in players without a cast button. */
const WayBack = ({ eventEmitter }: Pick<Props, 'eventEmitter'>) => {
  const { receiver, state } = useSyncExternalStore(caster.onSession, caster.getSession)
  // While still connecting there is no way back here yet, though a receiver may already be known.
  if (!receiver || state !== 'CONNECTED') return null
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => chooseReceiver(eventEmitter)}
      style={styles.wayBack}
    >
      <Text style={styles.receiver}>{`Playing on ${isolateName(receiver.name)}`}</Text>
    </Pressable>
  )
}

interface Props {
  readonly eventEmitter: EventEmitter
  /** The player's controls come from `renderCustomOverlay`, and have no cast button. */
  readonly hasOwnControls: boolean
}

/** Lets the user choose a television for a player's videos, or return to this device. */
export const ReceiverChoice = ({ eventEmitter, hasOwnControls }: Props) => {
  const choice = useSyncExternalStore(receiverChoice.subscribe, receiverChoice.get)
  // Players can be mounted side by side; comparing emitters by identity keeps the sheet from
  // opening in more than one of them.
  const isOwn = choice?.eventEmitter === eventEmitter
  // Remembers the previous `isOwn`. On mounting it is false, so a player whose choice was never
  // open doesn't ask for the focus; after true, then false, the event is sent once.
  const wasOpen = useRef(false)
  useEffect(() => {
    // Closing the choice can lose the focus, so the controls take it back.
    if (wasOpen.current && !isOwn) eventEmitter.emit({ type: EVENTS.CONTROLS.FOCUS })
    wasOpen.current = isOwn
    // If the player unmounts with its sheet open, the cleanup clears the shared choice, which
    // would otherwise keep pointing to a player that is gone.
    return isOwn ? close : undefined
  }, [eventEmitter, isOwn])
  return (
    <>
      <CastLoss />
      {hasOwnControls ? <WayBack eventEmitter={eventEmitter} /> : null}
      {isOwn ? <Choices isOffer={choice.isOffer} /> : null}
    </>
  )
}

const styles = StyleSheet.create({
  failure: { ...LETTERING.caption, color: READABLE.TRINIDAD },
  header: { padding: 16, paddingBottom: 8 },
  progress: { ...LETTERING.caption, color: COLORS.SCORPION },
  question: LETTERING.heading,
  receiver: { ...LETTERING.caption, color: COLORS.WHITE },
  wayBack: { bottom: 28, left: 0, padding: 16, position: 'absolute' },
})
