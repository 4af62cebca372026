/*
 * Renders the dropdown and checks which options reach the platform's list, which label the closed
 * field shows, who takes a touch, and how a disabled field with an error looks. The first two
 * tests share one helper, whose options mix numbers, strings, a nested array and a null. The other
 * two render a tree of their own.
 */
import { render, screen } from '@testing-library/react-native'
import { Pressable } from 'react-native'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'
import { Dropdown } from './Dropdown'

const renderDropdown = (selectedValue?: number | string) =>
  render(
    <Dropdown selectedValue={selectedValue}>
      <Dropdown.Option label="" value="none" />
      <Dropdown.Option label="Any week" value="" />
      {[3, 4].map((week) => (
        <Dropdown.Option key={week} label={`Week ${week}`} value={week} />
      ))}
      {null}
      <Dropdown.Option label="Playoffs" value="15" />
    </Dropdown>,
  )

// Values are compared strictly. The string '4' doesn't match the number 4 of "Week 4", so no label
// is shown, while '15' matches because that option's value is a string too.
test.each([
  [4, 'Week 4'],
  ['4', ''],
  ['15', 'Playoffs'],
  ['none', ''],
  [undefined, 'Any week'],
])('the value %p is shown as "%s"', (value, label) => {
  renderDropdown(value)
  expect(screen.getByTestId('selectedOptionLabel')).toHaveTextContent(label, { exact: true })
})

test('the dropdown offers all options with a label, even those in a nested array', () => {
  renderDropdown()
  const offered = screen.getByTestId('selectionControl').props.children
  // React keeps `key` out of the props, so the weeks of the nested array compare by label and
  // value alone.
  expect(offered.map(({ props }: { props: object }) => props)).toEqual([
    { label: 'Any week', value: '' },
    { label: 'Week 3', value: 3 },
    { label: 'Week 4', value: 4 },
    { label: 'Playoffs', value: '15' },
  ])
})

test('a touch stays with Android’s list, even in an area that can be pressed', () => {
  render(
    <Pressable>
      <Dropdown />
    </Pressable>,
  )
  // Each view around the list is asked, from the inside out. One that agrees takes the touch.
  const touch = { stopPropagation: jest.fn() }
  let view: ReturnType<typeof screen.getByTestId> | null = screen.getByTestId('selectionControl')
  // Ends at the first handler that stops the touch. If none did, the walk would reach the
  // `Pressable`, which agrees to take touches, and the expectation would fail there.
  while (view && !touch.stopPropagation.mock.calls.length) {
    expect(view.props.onStartShouldSetResponder?.(touch)).toBeFalsy()
    view = view.parent
  }
})

test('a disabled dropdown still shows its error', () => {
  render(<Dropdown enabled={false} errorText="Full" label="Teams" />)
  expect(screen.getByTestId('dropdownLabel')).toHaveStyle({ color: READABLE.TRINIDAD })
  expect(screen.getByTestId('selectedOptionLabel')).toHaveStyle({ color: COLORS.SILVER })
  expect(screen.getByText('Full')).toBeOnTheScreen()
})
