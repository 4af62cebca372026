import { FeatureService } from '@/config/features/FeatureService'
import type { QorGame } from '@/domain/qor/types'
import { isPlayerTeamRosterSlotEditable } from './editableSlots'
import { filterMoveablePlayers } from './moves'
import { placeOf, sampleSettings } from './sampleRoster'
import type { TeamRosterSlot } from './types'

const isKeyEnabled = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
beforeEach(() => isKeyEnabled.mockReturnValue(false))

const players = {
  early: { playerId: 'early', position: 'RB', qorTeamId: '1' },
  late: { playerId: 'late', position: 'RB', qorTeamId: '2' },
  resting: { playerId: 'resting', position: 'RB', qorTeamId: '3', byeWeek: '5' },
  hurt: { playerId: 'hurt', position: 'RB', qorTeamId: '1', isReserveStatus: true },
}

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

const inWeek = {
  gameState: { vuzazad: { currentWeek: 5, isWeekGamesStarted: true } },
  leagueSettings: sampleSettings(),
  playerState: { players },
  qorState: qorStateWith(),
  season: '2026',
  week: 5,
}

const ids = (slots: readonly TeamRosterSlot[]) => slots.map(({ slot }) => slot.playerId)

test('a player whose game is to come is offered the places of those who haven’t played either', () => {
  const late = placeOf(2, 'late')
  const teamRoster = {
    starters: [late, placeOf(2, 'early'), placeOf(5, '')],
    bench: [placeOf(20, 'resting'), placeOf(20, 'hurt')],
    reserve: [placeOf(21, '')],
  }
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: late, teamRoster })
  expect(ids(targets.starters)).toEqual([''])
  expect(ids(targets.bench)).toEqual(['resting', ''])
  expect(targets.bench.at(-1)?.slotConfig.abbr).toBe('BN')
  expect(targets.reserve).toEqual([])
})

test('who has played only moves between bench and reserve', () => {
  const hurt = placeOf(20, 'hurt')
  const teamRoster = { starters: [placeOf(2, '')], bench: [hurt], reserve: [placeOf(21, '')] }
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: hurt, teamRoster })
  expect(targets).toMatchObject({ bench: [], starters: [] })
  expect(targets.reserve).toHaveLength(1)
})

test('a starter whose game has begun can’t move to the bench', () => {
  const early = placeOf(2, 'early')
  const teamRoster = { starters: [early, placeOf(2, '')], bench: [], reserve: [] }
  const targets = filterMoveablePlayers({ ...inWeek, sourceSlot: early, teamRoster })
  expect(targets).toEqual({ bench: [], reserve: [], starters: [] })
})

test('after the first kickoff, a league that locks whole weeks has only moves to the reserve left', () => {
  const hurt = placeOf(20, 'hurt')
  const late = placeOf(20, 'late')
  const teamRoster = { starters: [placeOf(2, '')], bench: [hurt, late], reserve: [placeOf(21, '')] }
  const leagueSettings = { ...sampleSettings(), rosterLockType: 'first_game' }
  const targetsOf = (sourceSlot: TeamRosterSlot) =>
    filterMoveablePlayers({ ...inWeek, leagueSettings, sourceSlot, teamRoster })
  expect(targetsOf(late)).toEqual({ bench: [], reserve: [], starters: [] })
  expect(targetsOf(hurt)).toMatchObject({ reserve: [placeOf(21, '')], starters: [] })
})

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
const reservable = { isReserveStatus: true }

test.each<[string, boolean, boolean]>([
  ['a player before his kickoff', editable(placeOf(2, 'late')), true],
  ['a player in his game', editable(placeOf(2, 'early')), false],
  ['a player in his bye week', editable(placeOf(2, 'resting')), true],
  ['an empty place', editable(placeOf(2, '')), true],
  ['somebody else’s player', editable(placeOf(2, 'late'), { userId: 'you' }), false],
  ['a past week', editable(placeOf(2, 'late'), { currentWeek: 6 }), false],
  [
    'a league that locks with the first game',
    editable(placeOf(2, ''), { lock: 'first_game' }),
    false,
  ],
  ['a reserve move there', editable(placeOf(20, 'hurt', reservable), { lock: 'first_game' }), true],
  [
    'a postponed game that is marked as locked',
    editable(placeOf(2, 'late'), { more: { gameType: 'POSTPONED', isGameRosterLocked: true } }),
    true,
  ],
  [
    'a hurt starter in such a game',
    editable(placeOf(2, 'late', reservable), {
      more: { gameType: 'POSTPONED', isGameRosterLocked: true },
    }),
    false,
  ],
])('%s may be changed: %s', (_, answer, expected) => expect(answer).toBe(expected))

test('with its flag on, the server decides on every player, but not on empty places', () => {
  isKeyEnabled.mockReturnValue(true)
  expect(editable(placeOf(2, 'early'))).toBe(true)
  expect(editable(placeOf(2, 'late', locked))).toBe(false)
  expect(editable(placeOf(2, '', locked))).toBe(true)
})
