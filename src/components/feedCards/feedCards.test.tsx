/*
 * Renders the feed's cards and checks the texts, styles and tap results that a user would meet.
 * Most cards are shown inside a store provider and read back through small helpers that turn
 * elements into plain strings or flat styles. The tables pair an action with the exact list of
 * texts in reading order, so a missing, extra or moved text fails the test.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import type { ReactTestInstance } from 'react-test-renderer'
import { createVuzazadStore } from '@/store/getStore'
import { CardItem } from '../card/CardItem'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { BaseFeedCard } from './BaseFeedCard'
import { DiscussionCard } from './DiscussionCard'
import { PlayerFlowCard } from './PlayerFlowCard'
import { TeamTransaction } from './TeamTransaction'
import type { FeedCardPlayer } from './types'

const show = (card: ReactElement) =>
  render(<Provider store={createVuzazadStore()}>{card}</Provider>)

/**
 * Flattening merges style arrays into one object, so a test can compare single properties. Hidden
 * elements are included, as the query could otherwise pass over them.
 */
const styleOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID, { includeHiddenElements: true }).props.style)

/**
 * Joins nested texts into one string by descending until it meets plain strings.
 */
const textOf = (part: ReactTestInstance | string): string =>
  typeof part === 'string' ? part : part.children.map(textOf).join('')

/** The texts in this element. If one contains another, only the inner one is listed. */
const textsIn = (testID: string) => within(screen.getByTestId(testID)).getAllByText(/./).map(textOf)

// The last two columns are the expected background and padding. A header ends up with 12 although
// 10 is passed, while the body keeps its 5.
test.each([
  ['a header', { header: true, padding: 10 }, rgba(COLORS.BLACK, 0.03), 12],
  ['a body that ends in a line', { body: true, divider: true, padding: 5 }, COLORS.WHITE, 5],
  ['a line', { divider: true }, rgba(COLORS.BLACK, 0.04), 1],
  ['any other section', { backgroundColor: COLORS.GOLD, padding: 3 }, COLORS.GOLD, 3],
])('the look of %s in a card', (_name, section, backgroundColor, padding) => {
  // The `null` before the section checks that an empty child doesn't disturb the styling.
  render(
    <BaseFeedCard>{[null, <CardItem {...section} key="section" testID="section" />]}</BaseFeedCard>,
  )
  expect(styleOf('section')).toMatchObject({ backgroundColor, padding })
})

/**
 * The name doubles as `playerId`, which keeps row keys distinct and lets a test recognise the
 * tapped player.
 */
const player = (name: string, type: string): FeedCardPlayer => ({
  imageUrl: '',
  name,
  playerId: name,
  qorGlobalEntityId: '',
  rank: undefined,
  status: undefined,
  teamAndPosition: 'MRB - QB',
  type,
})
const reed = player('Reed', 'add')
const cole = player('Cole', 'drop')
const TEAM = { managerName: 'Nora', teamName: 'Owls' }
const PICK = { headerText: '2031 Draft Pick: Round 3', id: '1', teamName: 'Gulls' }

// An empty action must read the same as "add_drop": no title, and the team before the time. With
// "trade" and "waiver" the title and time come first.
test.each([
  ['add_drop', ['Nora', 'Owls', 'less than a minute ago', 'Reed', 'MRB - QB', 'Cole', 'MRB - QB']],
  ['', ['Nora', 'Owls', 'less than a minute ago', 'Reed', 'MRB - QB', 'Cole', 'MRB - QB']],
  [
    'trade',
    [
      'Trade Processed',
      'less than a minute ago',
      'Nora',
      'Owls',
      ' receives',
      'Reed',
      'MRB - QB',
      'Cole',
      'MRB - QB',
    ],
  ],
  [
    'waiver',
    [
      'Waiver Claim Processed',
      'less than a minute ago',
      'Nora',
      'Owls',
      'Reed',
      'MRB - QB',
      'Cole',
      'MRB - QB',
    ],
  ],
])('the texts of a card for "%s"', (managerAction, texts) => {
  show(
    <PlayerFlowCard
      {...TEAM}
      managerAction={managerAction}
      players={[reed, cole]}
      timestamp={Date.now()}
    />,
  )
  expect(textsIn('playerFlowCard')).toEqual(texts)
})

// With a bid of 12, " ($12)" stands where "Reed" would be: the price is nested in the name's text,
// and only the inner text is listed. A bid of 0 adds no price, so the name appears again.
// "add_drop" ignores the bid and shows no team.
test.each([
  ['trade', {}, ['Nora', 'Owls', ' receives', 'Reed', 'Cole', '2031 Draft Pick: Round 3', 'Gulls']],
  ['trade_with_drop', { draftPicks: [] }, ['Nora', 'Owls', ' dropped', 'Reed', 'Cole']],
  ['waiver', { draftPicks: [], waiverBudget: 12 }, ['Nora', 'Owls', ' ($12)', 'Cole']],
  ['waiver', { draftPicks: [], waiverBudget: 0 }, ['Nora', 'Owls', 'Reed', 'Cole']],
  ['add_drop', { draftPicks: [], waiverBudget: 12 }, ['Reed', 'Cole']],
])('the texts of one side of a "%s" with %j', (managerAction, more, texts) => {
  // `more` is spread last, so its empty `draftPicks` replaces the default list. That list contains
  // a `null` to check that missing picks are skipped.
  show(
    <TeamTransaction
      {...TEAM}
      draftPicks={[PICK, null]}
      managerAction={managerAction}
      players={[reed, cole]}
      {...more}
    />,
  )
  // Both players have the same position text, so it is removed to keep the table short.
  const read = textsIn('teamTransaction').filter((text) => text !== 'MRB - QB')
  expect(read).toEqual(texts)
})

test('a tap on a player reports that player and the players of the event', () => {
  const open = jest.fn()
  // The outer function runs while a row renders and the inner one on the tap, so `open` records
  // taps and not renders.
  const onPress = (tapped: object) => () => open(tapped)
  const rows = { managerAction: 'trade', onPress, players: [reed, cole] }
  show(
    <>
      <PlayerFlowCard {...rows} />
      <TeamTransaction {...rows} eventPlayers={[cole]} />
    </>,
  )
  // The name matches one row in each component, in the order they are rendered.
  for (const row of screen.getAllByRole('button', { name: 'Dropped Cole, MRB - QB' })) {
    fireEvent.press(row)
  }
  // The flow card reports its own `players`, the transaction only its `eventPlayers`, even though
  // its rows include Reed.
  expect(open.mock.calls).toEqual([
    [{ playerId: 'Cole', players: [reed, cole] }],
    [{ playerId: 'Cole', players: [cole] }],
  ])
})

test('a player shows the rank from the feed, unless `hidePlayerRank` is set', () => {
  const players = [{ ...reed, rank: 12 }, cole]
  show(<PlayerFlowCard managerAction="add_drop" players={players} />)
  // Only Reed has a rank, so a list of exactly one number also proves that Cole shows none.
  expect(screen.getAllByLabelText(/^Rank/).map(({ props }) => props.children)).toEqual([12])
  // `screen` now refers to this second render, so the ranks of the first can't be found by the
  // next query.
  show(<PlayerFlowCard hidePlayerRank managerAction="add_drop" players={players} />)
  expect(screen.queryByLabelText(/^Rank/)).toBeNull()
})

const TOPIC = {
  ...TEAM,
  discussionTopic: 'Who has the trophy?',
  reply: 'I do',
  respondentImageUrl: '',
  respondentName: 'Ben',
  respondentTeamName: 'Gulls',
  respondentTimestamp: Date.now(),
  timestamp: Date.now(),
}

test('a discussion counts its replies, and shows no reply if `respondentName` is empty', () => {
  const card = (more: object) => (
    <DiscussionCard {...TOPIC} onReplyPress={jest.fn()} responseCount={1} {...more} />
  )
  // `rerender` updates the mounted card, which also checks that the memoised component reacts to
  // changed props.
  const { rerender } = render(card({}))
  // `getByText` throws if nothing matches, so the call is itself the check.
  screen.getByText('1 Reply')
  rerender(card({ responseCount: 12 }))
  screen.getByText('12 Replies')
  rerender(card({ respondentName: '' }))
  expect(screen.queryByTestId('discussionRespondent')).toBeNull()
})
