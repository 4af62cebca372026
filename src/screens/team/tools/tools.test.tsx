/*
 * Renders the tool button and the list on their own, and checks the visible texts, the accessible
 * name and the order of children. Translations are replaced by their keys, so no expectation
 * depends on real wording.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { GmToolButton } from './GmToolButton'
import { List } from './List'

// A missing count is filtered out and leaves just the key. A count of 2 gives, for example,
// 'rosterScreen.waiting 2'.
jest
  .spyOn(i18nService, 't')
  .mockImplementation((key, values) => [key, values?.count].filter(Boolean).join(' '))

test.each([
  [
    '"add players" rather than the other tools',
    { addPlayers: true, trades: true, waivers: true },
    ['navigation.addPlayers'],
  ],
  ['waivers rather than trades', { trades: true, waivers: true }, ['navigation.waivers']],
  ['a count', { badgeText: '0', dot: true, trades: true }, ['0', 'navigation.trades']],
  ['nothing without a tool', { badgeText: '2' }, []],
])('the button shows %s', (_name, flags, texts) => {
  render(<GmToolButton {...flags} onPress={jest.fn()} />)
  // Texts come in the order of rendering, so the badge precedes the label.
  const shown = screen.queryAllByText(/\w/).map(({ props }) => props.children)
  expect(shown).toEqual(texts)
})

test('a count is part of the button’s name', () => {
  render(<GmToolButton badgeText="2" onPress={jest.fn()} trades />)
  // The full name is 'navigation.trades, rosterScreen.waiting 2'.
  expect(screen.getByRole('button', { name: /trades, .*waiting 2/ })).toBeOnTheScreen()
})

test('missing children get no separator', () => {
  render(
    <List separatorStyle={{ width: 1 }}>
      {null}
      <Text>A</Text>
      {false}
      <Text>B</Text>
    </List>,
  )
  // Two of the four children remain, so there is one separator.
  expect(screen.toJSON()).toMatchObject({
    children: [{ type: 'Text' }, { props: { style: { width: 1 } } }, { type: 'Text' }],
  })
})
