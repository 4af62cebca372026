/*
 * Renders the options menu on a given page and checks which options it offers and what a press
 * reports. The callbacks are mocks and `menu` is a fixed prop, so a press never leads to another
 * page here; tests open each page directly.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import type { OptionsPage } from '../../framework/playerState'
import { OptionsMenu } from './OptionsMenu'
import type { OptionsInput } from './optionsPages'

/**
 * Starts from captions that exist but are off, at normal speed. `input` is spread last, so a test
 * can override each of these. Returns the mocks for checking calls.
 */
const open = (menu: OptionsPage, input: Partial<OptionsInput> = {}) => {
  const choose = {
    onClosedCaptionStylesChange: jest.fn(),
    onPressCloseButton: jest.fn(),
    onSelectPlaybackRate: jest.fn(),
    onSetCurrentMenu: jest.fn(),
    onToggleClosedCaptions: jest.fn(),
  }
  render(
    <OptionsMenu
      {...choose}
      closedCaptionsExist
      isClosedCaptionsOn={false}
      isOptionsMenuOpen
      menu={menu}
      playbackRate={1}
      {...input}
    />,
  )
  return choose
}

/**
 * Labels of the buttons that leave a page. `offered` drops them, which leaves the options
 * themselves in the order shown.
 */
const OUT = ['Return to previous options menu', 'Close']
const ON_OR_OFF = ['Turn captions off', 'Turn captions on']
const offered = () =>
  screen
    .getAllByRole('button')
    .map(({ props }) => props.accessibilityLabel)
    .filter((label) => !OUT.includes(label))

// Each row gives a name, the page, the changed input and the exact labels in order. The small
// player lacks 1.75x, and the captions style needs a computer as well as a player that isn't
// small.
test.each<[string, OptionsPage, Partial<OptionsInput>, string[]]>([
  ['a recorded video', 'main', {}, ['Open Speed controls menu', 'Open Captions controls menu']],
  ['a live stream', 'main', { isLive: true }, ['Open Captions controls menu']],
  ['a live stream without captions', 'main', { closedCaptionsExist: false, isLive: true }, []],
  [
    'a small player',
    'speed',
    { isSmallContainer: true },
    ['0.5x', '0.75x', 'Normal', '1.25x', '1.5x', '2x'].map((rate) => `Set speed to ${rate}`),
  ],
  ['a computer', 'cc', { isDesktop: true }, [...ON_OR_OFF, 'Choose captions style']],
  ['a small player on a computer', 'cc', { isDesktop: true, isSmallContainer: true }, ON_OR_OFF],
  ['a tablet', 'cc', {}, ON_OR_OFF],
])('for %s, the menu’s page "%s" has the right options', (_name, menu, input, labels) => {
  open(menu, input)
  expect(offered()).toEqual(labels)
})

test('a press on "On" or "Off" toggles the captions, unless that option is selected', () => {
  const { onToggleClosedCaptions } = open('cc')
  // "Off" is already selected, so a toggle here would wrongly turn the captions on.
  fireEvent.press(screen.getByLabelText('Turn captions off'))
  expect(onToggleClosedCaptions).not.toHaveBeenCalled()
  fireEvent.press(screen.getByLabelText('Turn captions on'))
  expect(onToggleClosedCaptions).toHaveBeenCalledTimes(1)
})

test('each caption setting shows its value, and changing one keeps the others', () => {
  const { onSetCurrentMenu } = open('ccStyling', { enableTheoPlayer: true })
  // No styles are passed in, so these are the defaults of the chosen engine.
  const values = ['Arial', '100%', 'White', '100%', 'None', '100%', 'Black', '100%', 'None']
  const shown = screen.getAllByTestId(/^options-menu-cc-styling-item-/)
  // The first text in a row is its title, the second its value.
  expect(shown.map((row) => within(row).getAllByText(/./)[1]?.props.children)).toEqual(values)
  fireEvent.press(screen.getByLabelText('Choose Font Color'))
  expect(onSetCurrentMenu).toHaveBeenCalledWith('fontColor')
  // Otherwise the queries below would search both menus.
  screen.unmount()

  // `fontSize` is there to show that it survives the change of colour.
  const closedCaptionStyles = { fontColor: '255,255,255', fontSize: '50%' }
  const { onClosedCaptionStylesChange } = open('fontColor', {
    closedCaptionStyles,
    enableTheoPlayer: true,
  })
  expect(screen.getByLabelText('Choose Font Color White')).toBeSelected()
  fireEvent.press(screen.getByLabelText('Choose Font Color Red'))
  expect(onClosedCaptionStylesChange).toHaveBeenCalledWith({
    ...closedCaptionStyles,
    fontColor: '255,0,0',
  })
})
