/*
 * Renders the buttons and the progress bar and checks what the user gets: the label, the icon's
 * character, the reported seek distance and the width of the bar.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import glyphMap from '@/components/icons/glyphMap.json'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Volume } from '../info/Volume'
import { PlayPauseStop } from './PlayPauseStop'
import { ProgressIndicator } from './ProgressIndicator'
import { Seek } from './Seek'

/**
 * An icon is drawn as text, so the tests find it by the character at its code point.
 */
const glyph = (name: keyof typeof glyphMap) => String.fromCodePoint(glyphMap[name])
/**
 * Lets the queries for icons also match elements that are hidden from accessibility tools.
 */
const shown = { includeHiddenElements: true }

// `live` makes a difference only while the video plays.
test.each([
  [{ playing: false }, 'Play', ICON_TYPES.PLAY],
  [{ playing: true }, 'Pause', ICON_TYPES.PAUSE],
  [{ live: true, playing: false }, 'Play', ICON_TYPES.PLAY],
  [{ live: true, playing: true }, 'Stop', ICON_TYPES.STOP],
] as const)('for a video with %j, the button says "%s"', (state, label, icon) => {
  render(<PlayPauseStop {...state} />)
  screen.getByRole('button', { name: label })
  screen.getByText(glyph(icon), shown)
})

test('quick presses on a seek button all count', () => {
  const seek = jest.fn()
  render(<Seek distance={-10} onPress={seek} />)
  screen.getByText(glyph('ic_back_10'), shown)
  const button = screen.getByRole('button', { name: 'Seek 10 Seconds Backward' })
  fireEvent.press(button)
  fireEvent.press(button)
  // Neither press may be dropped or merged with the other, and both keep the minus sign.
  expect(seek.mock.calls).toEqual([[-10], [-10]])
})

// 0.33 and 0.34 lie on either side of the step from the low to the medium icon. `muted` wins over
// a volume of 0.8, and without any props the sound counts as loud.
test.each([
  [{ muted: true, volume: 0.8 }, 'Unmute', ICON_TYPES.VOLUME_MUTE],
  [{ volume: 0.33 }, 'Mute', ICON_TYPES.VOLUME_LOW],
  [{ volume: 0.34 }, 'Mute', ICON_TYPES.VOLUME_MEDIUM],
  [{}, 'Mute', ICON_TYPES.VOLUME_HIGH],
] as const)('for the sound %j, the button says "%s"', (sound, label, icon) => {
  render(<Volume {...sound} />)
  screen.getByRole('button', { name: label })
  screen.getByText(glyph(icon), shown)
})

// Apart from the plain case, these are the limits: values beyond either end stop at 100% or 0%,
// and a `max` of 0 must not lead to a division by zero.
test.each([
  [{ max: 120, value: 30 }, '25%'],
  [{ max: 120, value: 200 }, '100%'],
  [{ max: 120, value: -5 }, '0%'],
  [{ max: 0, value: 0 }, '0%'],
])('the progress bar with %j is %s full', (progress, width) => {
  render(<ProgressIndicator {...progress} />)
  const { style } = screen.getByTestId('progress-indicator-bar').props
  expect(StyleSheet.flatten(style).width).toBe(width)
})
