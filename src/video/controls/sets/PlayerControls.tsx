import { StyleSheet, View } from 'react-native'
import { Controls } from '../root/Controls'
import type { ControlsInput } from '../root/controlsFacts'
import { fullControls } from './fullControls'

interface Props extends ControlsInput {
  /** Nothing of the controls is wanted, as in a picture in a picture. */
  readonly overrideAndHideControls?: boolean | undefined
}

/** The controls for what plays now. An ad brings its own, and nothing but it hears a touch. */
export const PlayerControls = ({ overrideAndHideControls, ...player }: Props) => {
  if (!player.adShowing) return <Controls {...player} arrange={fullControls} />
  return overrideAndHideControls ? (
    <View pointerEvents="box-only" style={StyleSheet.absoluteFill} />
  ) : null
}
