/*
 * Checks the game text in a player's row and the figures of the opponent he faces. The game
 * fixture has ABC visiting XYZ, and the cases change the status, the scores and the player's club.
 */
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { getDisplayPlayerQorGame, getPlayerOpponentDetail } from './playerGame'

// In Spanish the letters for a win and a loss are G and P, which shows that they come from the
// translations. The T of a tie is the same in each language.
beforeAll(() =>
  i18nService.initI18n({
    lang: 'es',
    resources: langResources({ configState: { status: '' } }),
  }),
)

const game = (gameStatus: string, awayScore: string, homeScore: number) => ({
  awayTeam: { opponentAbbr: '@XYZ', qorTeamId: '1', score: awayScore },
  gameStatus,
  homeTeam: { opponentAbbr: 'ABC', qorTeamId: '2', score: homeScore },
  qorGameId: 'g1',
})

test.each([
  ['ABC @ XYZ', '', 'ABC', game('pre_game', '', 0)],
  ['XYZ 0 vs ABC 7', '', 'XYZ', game('active_game', '7', 0)],
  ['XYZ 24 vs ABC 17', '(G)', 'XYZ', game('post_game', '17', 24)],
  ['ABC 17 @ XYZ 24', '(P)', 'ABC', game('post_game', '17', 24)],
  ['ABC 9 @ XYZ 6', '(G)', 'ABC', game('game_closed', '9', 6)],
  ['XYZ 17 vs ABC 17', '(T)', 'XYZ', game('post_game', '17', 17)],
])(
  'the game text is "%s %s" for a player of %s',
  (gameScoreText, winOrLossText, qorTeamAbbr, qorGame) => {
    const display = getDisplayPlayerQorGame({ player: { qorTeamAbbr }, qorGame })
    expect(display).toMatchObject({ gameScoreText, winOrLossText })
  },
)

test('a player’s opponent comes with the points that players of his position score against it', () => {
  const against = (vuzazadPtsAgainst: string, vuzazadRankAgainst: number | string) => ({
    positions: { QB: { vuzazadPtsAgainst, vuzazadRankAgainst } },
  })
  const stats = {
    season: { 2031: against('18.5', '0') },
    week: { 2031: { 4: against('21.0', 3) } },
  }
  // The player's club has id 1 and the home club id 2, so he plays away and club 2's stats are
  // read.
  const opponent = {
    id: { season: '2031' },
    player: { position: 'QB', qorTeamAbbr: 'ABC', qorTeamId: '1' },
    qorGame: game('pre_game', '', 0),
    qorState: { qorTeams: { 2: { stats } } },
  }
  // A season rank of "0" is expected as null, while the points "18.5" become a number.
  const ofSeason = {
    isAway: true,
    qorGameId: 'g1',
    rankAgainstPosition: null,
    teamAbbr: 'XYZ',
    vuzazadPointsAllowed: 18.5,
  }
  // `toStrictEqual` also rejects keys set to undefined, so the week's fields must be absent here.
  expect(getPlayerOpponentDetail(opponent)).toStrictEqual(ofSeason)
  expect(getPlayerOpponentDetail({ ...opponent, week: 4 })).toStrictEqual({
    ...ofSeason,
    weekRankAgainstPosition: 3,
    weekVuzazadPointsAllowed: '21.00',
  })
  expect(getPlayerOpponentDetail({ ...opponent, qorGame: null })).toMatchObject({
    isAway: false,
    qorGameId: null,
    teamAbbr: '',
    vuzazadPointsAllowed: null,
  })
})
