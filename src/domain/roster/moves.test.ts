/*
 * Tests where a player can move (`filterMoveablePlayers`) and whether a slot can be changed at all
 * (`isPlayerTeamRosterSlotEditable`). Both use one sample week, in which one game is under way and
 * another hasn't begun. A player's team puts them into one of these games or into none, and this
 * decides whether they are locked. The tests then vary the current week, the league's lock type,
 * the later game or the backend flag.
 */
import { FeatureService } from '@/config/features/FeatureService'
import type { QorGame } from '@/domain/qor/types'
import { placeOf, sampleSettings } from '@/testing/league/sampleRoster'
import { isPlayerTeamRosterSlotEditable } from './editableSlots'
import { filterMoveablePlayers } from './moves'
import type { TeamRosterSlot } from './types'

const isKeyEnabled = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
// A mocked return value lasts until it is replaced, so this keeps the true of one test from
// reaching the next.
beforeEach(() => isKeyEnabled.mockReturnValue(false))

/**
 * `early` and `hurt` are in the game under way, and `late` is in the one still to come. `resting`
 * has no game, as week 5 is their bye.
 */
const players = {
  early: { playerId: 'early', position: 'RB', qorTeamId: '1' },
  late: { playerId: 'late', position: 'RB', qorTeamId: '2' },
  resting: { playerId: 'resting', position: 'RB', qorTeamId: '3', byeWeek: '5' },
  hurt: { playerId: 'hurt', position: 'RB', qorTeamId: '1', isReserveStatus: true },
}

/**
 * The players' teams are the away sides. Both games share the home team 9, which none of the
 * players belongs to.
 */
const game = (qorTeamId: string, more: QorGame): QorGame => ({
  awayTeam: { qorTeamId },
  homeTeam: { qorTeamId: '9' },
  ...more,
})

const qorStateWith = (more: QorGame = {}) => ({
  qorGames: {
    a: game('1', { gameStatus: 'active_game', isGameRosterLocked: true }),
    b: game('2', { gameStatus: 'pre_game', ...more }),
  },
  qorSchedule: { 2026: { 5: ['a', 'b'] } },
  status: '',
})

/**
 * The week's games have started, but with the sample settings this alone locks nobody. It matters
 * once a test sets `first_game`.
 */
const inWeek = {
  gameState: { vuzazad: { currentWeek: 5, isWeekGamesStarted: true } },
  leagueSettings: sampleSettings(),
  playerState: { players },
  qorState: qorStateWith(),
  season: '2026',
  week: 5,
}

const ids = (slots: readonly TeamRosterSlot[]) => slots.map(({ slot }) => slot.playerId)

test('before kickoff, a player can move to a free slot or swap with one who isn’t playing', () => {
  const late = placeOf(2, 'late')
  const teamRoster = {
    starters: [late, placeOf(2, 'early'), placeOf(5, '')],
    bench: [placeOf(20, 'resting'), placeOf(20, 'hurt')],
    reserve: [placeOf(21, '')],
  }
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: late, teamRoster })
  // This is the free slot 5. `early` is locked by the game under way, so `late` can't swap with
  // them.
  expect(ids(targets.starters)).toEqual([''])
  // `hurt` is locked as well. The empty place isn't in the roster above: it is added because the
  // bench has no free slot and `late` may go there.
  expect(ids(targets.bench)).toEqual(['resting', ''])
  expect(targets.bench.at(-1)?.slotConfig.abbr).toBe('BN')
  expect(targets.reserve).toEqual([])
})

test('a free place on the bench is offered once', () => {
  const late = placeOf(2, 'late')
  // The bench already has a free slot here, so no additional one is added.
  const teamRoster = { starters: [late], bench: [placeOf(20, '')], reserve: [] }
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: late, teamRoster })
  expect(ids(targets.bench)).toEqual([''])
})

test('after kickoff, a player can only move between bench and reserve', () => {
  const hurt = placeOf(20, 'hurt')
  const teamRoster = { starters: [placeOf(2, '')], bench: [hurt], reserve: [placeOf(21, '')] }
  // `hurt` is locked, but their reserve status in `players` opens the free reserve slot. The free
  // starter slot stays closed.
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: hurt, teamRoster })
  expect(targets).toMatchObject({ bench: [], starters: [] })
  expect(targets.reserve).toHaveLength(1)
})

test('after kickoff, a starter can’t move to the bench', () => {
  const early = placeOf(2, 'early')
  const teamRoster = { starters: [early, placeOf(2, '')], bench: [], reserve: [] }
  // Neither slot is on the bench or in the reserve, so the exception for locked players doesn't
  // apply. The additional bench place isn't added either, because the player is fixed.
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: early, teamRoster })
  expect(targets).toEqual({ bench: [], reserve: [], starters: [] })
})

test('in a past week, a player who has played can’t move', () => {
  const early = placeOf(2, 'early')
  const teamRoster = { starters: [early, placeOf(2, '')], bench: [], reserve: [] }
  // Week 5 is now in the past, so `isPlayerLocked` is false. What still holds `early` is their own
  // game, through `isPlayerGameActiveOrOver`.
  const gameState = { vuzazad: { currentWeek: 6 } }
  const targets = filterMoveablePlayers({ ...inWeek, gameState, sourceSlot: early, teamRoster })
  expect(targets).toEqual({ bench: [], reserve: [], starters: [] })
})

test('once a league has locked all players, they can only move between bench and reserve', () => {
  const hurt = placeOf(20, 'hurt')
  const late = placeOf(20, 'late')
  const teamRoster = { starters: [placeOf(2, '')], bench: [hurt, late], reserve: [placeOf(21, '')] }
  const leagueSettings = { ...sampleSettings(), rosterLockType: 'first_game' }
  const targetsOf = (sourceSlot: TeamRosterSlot) =>
    filterMoveablePlayers({ ...inWeek, leagueSettings, sourceSlot, teamRoster })
  // `late` hasn't played yet but is locked with the others, and without reserve status the reserve
  // is closed to them too.
  expect(targetsOf(late)).toEqual({ bench: [], reserve: [], starters: [] })
  expect(targetsOf(hurt)).toMatchObject({ reserve: [placeOf(21, '')], starters: [] })
})

/**
 * By default, the user manages the team, week 5 is the current one and players lock with their own
 * game. Each option changes one of these.
 */
const editable = (
  rosterSlot: TeamRosterSlot,
  {
    currentWeek = 5,
    lock = 'game_time',
    more,
    userId = 'me',
  }: { currentWeek?: number; lock?: string; more?: QorGame; userId?: string } = {},
) =>
  isPlayerTeamRosterSlotEditable({
    ...inWeek,
    gameState: { status: '', vuzazad: { currentWeek, isWeekGamesStarted: true } },
    leagueSettings: sampleSettings({ rosterLockType: lock }),
    qorState: qorStateWith(more),
    rosterSlot,
    team: { managerUserId: 'me' },
    userId,
  })

const locked = { isEditable: false }
/**
 * The editable check reads this from the slot, whereas the moves read it from the player, so it
 * has to be passed even for `hurt`.
 */
const reservable = { isReserveStatus: true }

// The answers are worked out while the table is built, before `beforeEach` runs, so mocks set in
// hooks or tests don't affect them.
test.each<[string, boolean, boolean]>([
  ['a player before kickoff', editable(placeOf(2, 'late')), true],
  ['a player during the game', editable(placeOf(2, 'early')), false],
  ['a player in a bye week', editable(placeOf(2, 'resting')), true],
  ['an empty slot', editable(placeOf(2, '')), true],
  ['another user’s player', editable(placeOf(2, 'late'), { userId: 'you' }), false],
  ['a past week', editable(placeOf(2, 'late'), { currentWeek: 6 }), false],
  [
    'an empty slot, in a league that locks with the first game',
    editable(placeOf(2, ''), { lock: 'first_game' }),
    false,
  ],
  [
    'a bench player who can go to the reserve, in a league that locks with the first game',
    editable(placeOf(20, 'hurt', reservable), { lock: 'first_game' }),
    true,
  ],
  [
    'a player whose game is postponed but marked as locked',
    editable(placeOf(2, 'late'), { more: { gameType: 'POSTPONED', isGameRosterLocked: true } }),
    true,
  ],
  [
    'an injured starter whose game is postponed but marked as locked',
    editable(placeOf(2, 'late', reservable), {
      more: { gameType: 'POSTPONED', isGameRosterLocked: true },
    }),
    false,
  ],
])('%s can be changed: %s', (_, answer, expected) => expect(answer).toBe(expected))

test('if the server locks players, their games don’t, and empty slots stay open', () => {
  // Now the slot's `isEditable` decides: `early` is open in spite of the game under way, and
  // `late` is closed before kickoff. The empty slot returns true before the flag is read.
  isKeyEnabled.mockReturnValue(true)
  expect(editable(placeOf(2, 'early'))).toBe(true)
  expect(editable(placeOf(2, 'late', locked))).toBe(false)
  expect(editable(placeOf(2, '', locked))).toBe(true)
})
