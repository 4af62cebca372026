/*
 * Checks that a card opens and closes by touch and by a screen reader's action, and that it draws
 * nothing but its parts. One helper builds a card whose header and body sit in nested arrays,
 * beside children that aren't parts. Another tells by test IDs which parts are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../text/Text'
import { ExpandableCard } from './ExpandableCard'
import { ExpandableCardBody } from './ExpandableCardBody'
import { ExpandableCardFooter } from './ExpandableCardFooter'
import { ExpandableCardHeader } from './ExpandableCardHeader'

const press = jest.fn()

const renderCard = () =>
  render(
    <ExpandableCard>
      <Text>Not a part</Text>
      {null}
      {[
        <ExpandableCardHeader key="header">
          <Text>Trades</Text>
        </ExpandableCardHeader>,
        [
          <ExpandableCardBody key="body">
            <Text onPress={press}>Trade deadline</Text>
            <Text>Week 11</Text>
          </ExpandableCardBody>,
        ],
      ]}
      <ExpandableCardFooter />
    </ExpandableCard>,
  )

/**
 * The order is that of this list, not of the screen.
 */
const shownParts = () =>
  ['Header', 'Body', 'Footer'].filter((part) => screen.queryByTestId(`expandableCard${part}`))

test('a tap opens or closes the card, unless a control takes it; only its parts are drawn', () => {
  jest.useFakeTimers()
  renderCard()
  expect(shownParts()).toEqual(['Header'])
  fireEvent.press(screen.getByText('Trades'))
  expect(shownParts()).toEqual(['Header', 'Body', 'Footer'])
  expect(screen.queryByText('Not a part')).toBeNull()

  // Puts time between the taps, so that a debounce can't be the reason why the card stays open
  // below.
  jest.advanceTimersByTime(500)
  fireEvent.press(screen.getByText('Trade deadline'))
  expect(press).toHaveBeenCalledTimes(1)
  expect(shownParts()).toHaveLength(3)
  // This text has no handler of its own, so the tap goes to the card and closes it.
  fireEvent.press(screen.getByText('Week 11'))
  expect(shownParts()).toEqual(['Header'])
  jest.useRealTimers()
})

test('screen readers open the card with its header', () => {
  renderCard()
  const header = () => screen.getByRole('button', { name: 'Trades' })
  expect(header()).toBeCollapsed()
  fireEvent(header(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } })
  expect(header()).toBeExpanded()
})
