import type { GestureResponderEvent, ViewProps } from 'react-native'
import { noteViewChange } from '../system/viewChanges'
import { forgetTap, noteTap } from './strayTaps'

const tapOf = ({ nativeEvent, target }: GestureResponderEvent) => ({
  control: target,
  time: nativeEvent.timestamp,
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
})

/** Returns properties for the view around the whole app. Stray taps then press nothing. */
export const filterTaps = (): ViewProps => ({
  onStartShouldSetResponderCapture: (touch) => noteTap(tapOf(touch)),
  // Called when the finger begins to scroll, so that it hasn't tapped.
  onTouchCancel: forgetTap,
  // A tap can change what is at its place, for example by closing a notice.
  onTouchEnd: noteViewChange,
})
