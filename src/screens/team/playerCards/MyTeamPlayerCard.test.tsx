/*
 * Checks what a lineup card says, which buttons it offers and what a press does, for players,
 * empty places and places before the draft. The cases start from one starter before a game and
 * override a few fields. Labels are compared as a whole, so a change in the wording for screen
 * readers shows up here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { createVuzazadStore } from '@/store/getStore'
import { MyTeamPlayerCard } from './MyTeamPlayerCard'
import type { MyTeamPlayerCardProps } from './playerCardState'

type Props = ComponentProps<typeof MyTeamPlayerCard>

const side = { qorTeamId: '', score: 0, teamAbbr: '' }
/**
 * The time is built from local time, with months that count from 0. The test of the game line
 * expects it as "Sun 1:00PM".
 */
const game = {
  awayTeam: side,
  gameClock: 'Final',
  gameDateAndTime: new Date(2031, 8, 14, 13).toISOString(),
  gameScoreText: 'OWL 24 vs MRB 17',
  gameStatus: 'pre_game',
  gameType: null,
  homeTeam: side,
  winOrLossText: '(W)',
}

const ann = {
  byeWeek: 7,
  firstName: 'Ann',
  imageUrl: '',
  injuryStatus: null,
  isReserveStatus: false,
  isUndroppable: false,
  lastName: 'Lee',
  name: 'Ann Lee',
  playerId: '5',
  position: 'WR',
  qorGlobalEntityId: 'ann',
  qorTeamAbbr: 'OWL',
  qorTeamId: '1',
  ranks: undefined,
  shortName: 'A. Lee',
}

const starter: MyTeamPlayerCardProps = {
  brivio: false,
  bye: false,
  empty: false,
  game,
  ingame: false,
  onfield: false,
  opponentDetail: {
    isAway: true,
    qorGameId: '1',
    rankAgainstPosition: 12,
    teamAbbr: 'MRB',
    vuzazadPointsAllowed: 21.4,
  },
  player: ann,
  points: { actual: 0, liveProjected: 0, projected: 14.25 },
  possession: false,
  postdraft: true,
  postgame: false,
  predraft: false,
  pregame: true,
  slotAbbr: 'W/R',
  slotName: 'WR / RB',
  starter: true,
}

const empty = { ...starter, empty: true, game: undefined, player: undefined }
/**
 * A finished game needs the flags and gameStatus changed together. The score carries a rounding
 * error that must not reach the label, which says "17.9 Points".
 */
const over = {
  ...starter,
  game: { ...game, gameStatus: 'post_game' },
  points: { actual: 17.900000000000002, liveProjected: 0, projected: 14.25 },
  postgame: true,
  pregame: false,
}

const press = jest.fn()
// The tests share press, and some count its calls.
beforeEach(() => press.mockClear())

/**
 * The props come last, so that a case can replace the starter.
 */
const card = (props: Partial<Props>) => (
  <Provider store={store}>
    <MyTeamPlayerCard basePlayerProps={starter} {...props} />
  </Provider>
)
/**
 * card reads this when a test calls it, and by then this line has run.
 */
const store = createVuzazadStore()

const WAITING = 'A. Lee WR OWL  14.25 Projected Points'
const swap = { onSlotButtonPress: press }

// Each row ends with the whole label and the buttons in their order. A player of the opponent gets
// no button even with a swap handler, and for a free agent the same handler gives "Add Player".
test.each<[string, Partial<Props>, string, string[]]>([
  ['a starter who can be moved', swap, WAITING, ['Slot']],
  ['a starter who can’t be moved', {}, `${WAITING} Locked`, []],
  [
    'an injured starter',
    { ...swap, basePlayerProps: { ...starter, player: { ...ann, injuryStatus: 'Out' } } },
    'A. Lee WR OWL , Out  14.25 Projected Points',
    ['Slot'],
  ],
  ['a player of the opponent', { ...swap, opponent: true }, WAITING, []],
  ['a free agent', { ...swap, freeAgent: true }, WAITING, ['Add Player']],
  ['the player being moved', { onCancelButtonPress: press, selected: true }, WAITING, ['Cancel']],
  ['an empty place', { ...swap, basePlayerProps: empty }, 'WR / RB Empty', ['Slot']],
  ['an empty place that is locked', { basePlayerProps: empty }, 'WR / RB Empty Locked', []],
  [
    'a player of the opponent after the game',
    { basePlayerProps: over, opponent: true },
    'A. Lee WR OWL , 17.9 Points, 14.25 Projected Points',
    [],
  ],
])('%s has the right label and buttons', (_name, props, label, buttons) => {
  render(card(props))
  expect(screen.getByLabelText(label)).toBeOnTheScreen()
  // No row passes onCardPress, so the card itself isn't listed as a button.
  const names = screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel)
  expect(names).toEqual(buttons)
})

test('the "Slot" button’s hint names its player', () => {
  render(card(swap))
  expect(screen.getByRole('button', { name: 'Slot' })).toHaveProp('accessibilityHint', 'A. Lee')
})

// The bye and the missing club win over the game, which is still set in those rows.
test.each<[string, Partial<MyTeamPlayerCardProps>, string[]]>([
  ['before the game', {}, ['Sun 1:00PM', '@ MRB #12 vs WR']],
  ['after the game', over, ['OWL 24 vs MRB 17', 'FINAL (W)']],
  ['on a bye', { bye: true }, ['BYE - NO GAME THIS WEEK']],
  [
    'without a club',
    { player: { ...ann, qorTeamAbbr: null } },
    ['Player not currently signed to an QOR team'],
  ],
])('the line about the game is right %s', (_name, week, texts) => {
  render(card({ basePlayerProps: { ...starter, ...week } }))
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen()
})

test('a press on the card opens the profile, and screen readers get its buttons as actions', () => {
  const open = jest.fn()
  render(card({ ...swap, onCardPress: open }))
  const name = screen.getByRole('button', { name: WAITING })
  fireEvent.press(name)
  expect(open).toHaveBeenCalledTimes(1)

  // A press on "Slot" must not reach the card, so open stays at 1. The "swap" action calls the
  // same handler as the button, which makes 2 calls.
  fireEvent.press(screen.getByRole('button', { name: 'Slot' }))
  fireEvent(name, 'accessibilityAction', { nativeEvent: { actionName: 'swap' } })
  expect(press).toHaveBeenCalledTimes(2)
  expect(open).toHaveBeenCalledTimes(1)
})

// Only postdraft differs from the empty place in the table above. The handler is passed to prove
// that a press doesn't call it.
test('before the draft, a place only shows its slot', () => {
  render(card({ basePlayerProps: { ...empty, postdraft: false }, onCardPress: press }))
  fireEvent.press(screen.getByText('W/R: WR / RB'))
  expect(press).not.toHaveBeenCalled()
})
