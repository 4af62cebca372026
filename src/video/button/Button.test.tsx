/*
 * Checks the frames that `getFrame` computes for combinations of state, outline and size, and the
 * accessible names of rendered buttons.
 */
import { render, screen } from '@testing-library/react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { Button } from './Button'
import { type FrameLook, getFrame } from './buttonLook'

const { BLUE_QOR_DIGITAL, GREY_DIVIDER, GREY_INPUT_DISABLED, TRANSPARENT } = THEME_COLORS

// `toMatchObject` compares just the listed fields, so a row names what its combination decides.
// The first row has a border without `outlined`, because buttons are raised by default and a
// raised, disabled one gets a border.
test.each<[string, FrameLook, object]>([
  [
    'disabled and selected',
    { disabled: true, selected: true },
    { backgroundColor: GREY_INPUT_DISABLED, borderColor: GREY_DIVIDER, borderWidth: 1 },
  ],
  [
    'selected and underlined',
    { raised: false, selected: true, selectedUnderline: true },
    { backgroundColor: TRANSPARENT, borderBottomWidth: 1, borderWidth: 0 },
  ],
  [
    'selected and outlined',
    { outlined: true, selected: true },
    { backgroundColor: BLUE_QOR_DIGITAL, borderWidth: 1 },
  ],
  ['sized "medium+"', { textSize: 'medium+' }, { paddingHorizontal: 8, paddingVertical: 16 }],
])('the look of a button that is %s', (_name, look, frame) =>
  expect(getFrame(look)).toMatchObject(frame),
)

test('an enabled button’s name is its text, or its `accessibilityLabel` if it has no text', () => {
  render(
    <>
      <Button accessibilityLabel="Again" capitalize text="Replay" />
      <Button accessibilityLabel="Close" icon="ic_close" iconSize={24} />
      <Button disabled text="Next" />
    </>,
  )
  // The disabled button has the role "group", so the query finds two of the three buttons.
  const names = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)
  expect(names).toEqual(['REPLAY', 'Close'])
})
