/*
 * Checks the properties of player cards and of trade rows against one sample player with games in
 * weeks 4 and 5. The tests spread the shared `card` and override only what they are about, such as
 * the week, the slot or the player id.
 */
import { benchRosterSlotConfig, reserveRosterSlotConfig } from '@/domain/constants'
import { reduceToGameStatConfigType } from '@/domain/game/gameRecords'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { getPlayerCardProps, getPlayerFeedCardProps } from './cards'

const season = '2031'

/**
 * Player 7's team is the home side, so the score is 24 to 17 in their favour. The abbreviation on
 * each side is that of its opponent.
 */
const game = (gameStatus: string) => ({
  awayTeam: { opponentAbbr: '@XYZ', qorTeamId: '2', score: 17 },
  gameStatus,
  homeTeam: { opponentAbbr: 'ABC', qorTeamId: '1', score: 24 },
  onTheFieldPlayers: ['7'],
})

/**
 * Only the game status for injuries is set, so the card's `injuryStatus` has to fall back to it.
 */
const player = {
  byeWeek: 6,
  firstName: 'Alex',
  injuryGameStatus: 'Questionable',
  lastName: 'Doe',
  playerId: '7',
  position: 'QB',
  qorTeamAbbr: 'XYZ',
  qorTeamId: '1',
  ranks: { season: { [season]: { rank: 3 } } },
}

const touchdowns = reduceToGameStatConfigType({ id: '6', scoringType: 'points' })
/**
 * Belongs to team 2, the opponent, and covers only week 5, so a rank of 8 shows that week 5 was
 * used.
 */
const opponentStats = {
  week: { [season]: { 5: { positions: { QB: { vuzazadRankAgainst: 8 } } } } },
}

/**
 * Stat 6 is worth 4 points: the 2 in week 4 make 8 points, while the 9 in week 5 would make 36.
 * The two weeks therefore can't be confused.
 */
const card = {
  id: { season, week: 4 },
  playerId: '7',
  playerState: { players: { 7: player } },
  playerStatsState: {
    stats: { [season]: { 4: { 7: { 6: '2' } }, 5: { 7: { 6: '9' } } } },
    status: '',
  },
  qorState: {
    qorGames: { g4: game('post_game'), g5: game('pre_game') },
    qorSchedule: { [season]: { 4: ['g4'], 5: ['g5'] } },
    qorTeams: { 2: { stats: opponentStats } },
    status: '',
  },
  scoringConfig: {
    fractionalPts: true,
    negativePts: true,
    starterSlots: [],
    stats: { 6: { ...touchdowns, points: 4, yardsPerPoint: 0 } },
  },
}

test('a player’s card has the same game text in every language', async () => {
  const resources = langResources({ configState: { status: '' } })
  // Spanish is active before the card is built, so "(W)" can't depend on the language in use.
  await i18nService.initI18n({ lang: 'es', resources })
  expect(getPlayerCardProps({ ...card, slotConfig: benchRosterSlotConfig })).toMatchObject({
    bench: true,
    bye: false,
    empty: false,
    game: { gameScoreText: 'XYZ 24 vs ABC 17', winOrLossText: '(W)' },
    onfield: true,
    player: { injuryStatus: 'Questionable', shortName: 'A. Doe' },
    points: { actual: 8 },
    postgame: true,
    rosterSlotAbbr: 'BN',
    seasonRank: 3,
    starter: false,
  })
})

test('`week` selects the card’s game and opponent, but not its points', () => {
  // `id` still says week 4, which is why the points stay at 2 × 4 = 8 although the game is the one
  // of week 5.
  const other = getPlayerCardProps({ ...card, week: 5 })
  expect(other).toMatchObject({
    advanced: { opponent: { teamAbbr: 'ABC', weekRankAgainstPosition: 8 } },
    points: { actual: 8 },
    pregame: true,
  })
})

test('in the bye week, a player’s card has no game and no opponent', () => {
  // Week 6 is the player's bye and has no entry in the schedule, so no game is found.
  expect(getPlayerCardProps({ ...card, id: { season, week: 6 } })).toMatchObject({
    advanced: { opponent: { isAway: false, teamAbbr: '' } },
    bye: true,
    game: null,
    onfield: false,
    pregame: false,
  })
})

test('an empty slot has a card without a player', () => {
  // An empty player id finds no player, which leads to the card that has slot details but no
  // `points` key.
  const empty = getPlayerCardProps({ ...card, playerId: '', slotConfig: reserveRosterSlotConfig })
  expect(empty).toMatchObject({ empty: true, rosterSlotAbbr: 'RES', reserve: true, starter: false })
  expect(empty).not.toHaveProperty('points')
})

test('a player’s row in a trade is blank until the player has loaded', () => {
  const row = { playerState: card.playerState, season, type: 'trade' }
  expect(getPlayerFeedCardProps({ ...row, playerId: '7' })).toMatchObject({
    rank: 3,
    status: 'Questionable',
    teamAndPosition: 'XYZ - QB',
  })
  // Player 8 isn't in the store. The separator stays even when both the team and the position are
  // blank.
  expect(getPlayerFeedCardProps({ ...row, playerId: '8' })).toMatchObject({
    name: '',
    rank: '',
    teamAndPosition: ' - ',
  })
})
