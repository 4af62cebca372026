/*
 * Checks the status line and the announcement of a pick against small made-up states. Each case
 * changes a few fields of one draft with four picks, so the expected text follows from those
 * fields and from the order in which getDraftStatusText tries its texts.
 */
import { getInitialDraftState } from '@/domain/draft/draftSlice'
import type { DraftState } from '@/domain/draft/types'
import { getDraftStatusText, getNewPickText } from './draftStatusText'

const pick = (pickNumber: number, teamId: string) => ({ pickNumber, round: 1, teamId })

/** Team 1 is the user's; Bravo is on the clock. */
const draft = (different: Partial<DraftState> = {}): DraftState => ({
  ...getInitialDraftState(),
  currentPickId: '1',
  draftStatus: 'draft',
  picks: { 1: pick(1, '2'), 2: pick(2, '1'), 3: pick(3, '2'), 4: pick(4, '1') },
  players: { a: { name: 'Abel Quick', playerId: 'a', position: 'QB' } },
  teamId: '1',
  teams: { 1: { name: 'Atlas', teamId: '1' }, 2: { name: 'Bravo', teamId: '2' } },
  ...different,
})

/**
 * A pick that already has its player, as a keeper has, so it doesn't count towards the wait.
 */
const kept = (pickNumber: number, teamId: string) => ({
  ...pick(pickNumber, teamId),
  playerId: 'a',
})
const withKeepers = {
  1: pick(1, '2'),
  2: kept(2, '1'),
  3: pick(3, '2'),
  4: kept(4, '1'),
  5: pick(5, '1'),
}

const info = { draftFormat: 'auction' } as DraftState['info']
/**
 * The only roster slot holds a player, so the team is full. The case needs `info` too, because
 * only a salary cap draft looks at this.
 */
const full = { rosterSlots: [{ pickId: 1, playerId: 'a', rosterSlotId: '1' }], teamId: '1' }
/**
 * Pick 2 belongs to team 1, which puts the user on the clock.
 */
const own = { autopickPlayerId: 'a', currentPickId: '2' }

test.each([
  ["Atlas' pick is in", 'Atlas'],
  ["Bravo's pick is in", 'Bravo'],
])('a new pick is announced as "%s"', (text, name) => {
  expect(getNewPickText({ player: undefined, team: { name, teamId: '2' } })).toBe(text)
})

// The paused draft is also 'predraft', which proves that the pause goes first. From pick 2, the
// user's next turn is pick 4, so 2 picks away; from pick 4 there is no later turn, and the line
// stays empty.
test.each([
  ['The draft is paused', draft({ draftStatus: 'predraft', paused: true })],
  ['Draft starts soon', draft({ draftStatus: 'predraft' })],
  ['The draft has ended', draft({ draftStatus: 'postdraft' })],
  ['Your roster is full. Nice draft!', draft({ info, teams: { 1: full } })],
  ['You would autopick Abel Quick (FA - QB)', draft(own)],
  ['You would auto nominate Abel Quick (FA - QB)', draft({ ...own, info })],
  ['Bravo is nominating ', draft({ info })],
  ['You are 1 pick away', draft({ info, nominatedPlayerId: 'a' })],
  ['You are 2 picks away', draft({ currentPickId: '2' })],
  // Picks 2 and 4 are keepers, so the user's next pick is number 5.
  ['You are 2 picks away', draft({ picks: withKeepers })],
  ['', draft({ currentPickId: '4' })],
])('the status line reads "%s"', (text, draftState) => {
  expect(getDraftStatusText(draftState)).toBe(text)
})
