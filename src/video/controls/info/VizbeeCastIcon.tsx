/*
 * Draws a cast button that follows the caster's session, which decides whether the button is shown
 * and whether its icon is filled. A press only passes the player's event emitter to
 * `chooseReceiver`; the icon changes when the session does.
 */
import { useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { caster } from '@/platform/services/casting/caster'
import { chooseReceiver } from '../../cast/chooseReceiver'
import type { EventEmitter } from '../../framework/EventEmitter'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'

interface Props extends Omit<ControlButtonProps, 'onPress'> {
  readonly eventEmitter: EventEmitter
}

/** Opens the choice of televisions; hidden while there are none. */
export const VizbeeCastIcon = ({ eventEmitter, ...look }: Props) => {
  // Runs before the early return, since React needs the same hooks on each render. This also keeps
  // the hidden button listening, so it can appear once the state changes.
  const { receiver, state } = useSyncExternalStore(caster.onSession, caster.getSession)
  if (state === 'NO_DEVICES_AVAILABLE') return null
  return (
    <ControlButton
      iconSize={24}
      style={styles.spacing}
      {...look}
      glyph={receiver ? ICON_TYPES.AIRPLAY_FILL : ICON_TYPES.AIRPLAY}
      label="Cast"
      onPress={() => chooseReceiver(eventEmitter)}
    />
  )
}

const styles = StyleSheet.create({ spacing: { marginLeft: 4 } })
