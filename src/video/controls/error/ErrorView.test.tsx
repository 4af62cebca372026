/*
 * Renders the error panel with plain messages, engine texts and the television setting, and checks
 * which texts and buttons appear; the last cases call `fitMessage` directly, without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { NOT_AVAILABLE } from '../../errors'
import { Error as ErrorView } from './ErrorView'
import { fitMessage } from './fontsByWidth'

/**
 * Lists the code, if shown, and then the message, in the order they are drawn. A missing code
 * therefore shortens the list.
 */
const texts = () =>
  screen.getAllByTestId(/^error (code|message)$/).map(({ props }) => props.children)

test('a plain message shows no error code, and its button works', () => {
  const press = jest.fn()
  render(<ErrorView buttonText="Reload" errorCode="5003" message={NOT_AVAILABLE} onPress={press} />)
  expect(texts()).toEqual([NOT_AVAILABLE])
  fireEvent.press(screen.getByText('Reload'))
  expect(press).toHaveBeenCalledTimes(1)
})

// The rows tell `null` from a missing text: a `null` body stays empty, while a missing one takes
// the generic text.
test.each([
  [
    'with its texts',
    { body: 'Please try again.', headline: 'Sorry!' },
    'Sorry!',
    'Please try again.',
  ],
  ['without a body', { body: null, headline: 'Sorry!' }, 'Sorry!', null],
  [
    'without texts',
    {},
    'Sorry! Something has gone wrong.',
    'Looks like this video cannot be played at this time.',
  ],
])('an error code %s is explained', (_name, message, headline, body) => {
  render(<ErrorView errorCode="5003" message={message} />)
  screen.getByText(headline)
  expect(texts()).toEqual(['ERROR CODE: 5003', body])
})

test('`hideRetryButton` hides "Close", but not "More Details"', () => {
  render(<ErrorView hideRetryButton onPress={() => undefined} />)
  expect(screen.queryByText('Close')).toBeNull()
  screen.getByText('More Details')
})

test('a television shows no buttons, but the address of the help page', () => {
  render(<ErrorView errorCode="5003" isForTelevision message={{}} onPress={() => undefined} />)
  expect(screen.queryAllByRole('button')).toEqual([])
  screen.getByTestId('support message')
})

test.each([
  [200, 11],
  [360, 16],
])('in a player %d wide, a message has the font size %d', (width, fontSize) => {
  const message = 'Fumble! Looks like there was a problem with the video.'
  expect(fitMessage(message, width)).toEqual({ fontSize, lineHeight: fontSize + 4 })
})
