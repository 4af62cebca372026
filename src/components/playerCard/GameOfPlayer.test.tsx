/*
 * Renders a player's game texts for each stage of a week and compares all non-empty texts on
 * screen, in order. The cases share one player and one game and change only what the stage needs.
 */
import { render, screen } from '@testing-library/react-native'
import { GameOfPlayer } from './GameOfPlayer'
import type { PlayerOfCard } from './opponent'

const player = { position: 'WR', qorGlobalEntityId: 'ann', qorTeamAbbr: 'OWL', shortName: 'A. Lee' }

const side = { qorTeamId: '', score: 0, teamAbbr: '' }
const game = {
  awayTeam: side,
  gameClock: 'Q3 10:24',
  gameDateAndTime: '',
  gameScoreText: 'OWL 24 vs MRB 17',
  gameStatus: 'active_game',
  gameType: null,
  homeTeam: side,
  winOrLossText: '',
}

/**
 * The points allowed are in each of these opponents, but only the case before the game expects
 * them, as "21.40".
 */
const against = (rankAgainstPosition: number | null, isAway = false) => ({
  opponent: {
    isAway,
    qorGameId: '1',
    rankAgainstPosition,
    teamAbbr: 'MRB',
    vuzazadPointsAllowed: 21.4,
  },
})

/**
 * Month 8 is September: a Sunday, 1 PM local time, which gives "Sun 1:00PM" in any time zone.
 */
const kickoff = new Date(2031, 8, 14, 13).toISOString()
const over = { ...game, gameClock: 'Final', gameStatus: 'post_game', winOrLossText: '(W)' }
const unsigned = { ...player, qorTeamAbbr: '' }

test.each<[string, Partial<PlayerOfCard>, string[]]>([
  [
    'before the game',
    {
      advanced: against(27),
      game: { ...game, gameDateAndTime: kickoff, gameStatus: 'pre_game' },
      pregame: true,
    },
    ['Sun 1:00PM', 'vs. MRB #27 vs WR', 'avg allowed to position', '21.40'],
  ],
  [
    'during the game',
    { advanced: against(4, true), game, ingame: true },
    ['@ MRB #4 vs WR', 'Q3 10:24 '],
  ],
  [
    'after the game',
    { advanced: against(4), game: over, postgame: true },
    ['OWL 24 vs MRB 17', 'FINAL (W)'],
  ],
  ['on a bye', { bye: true }, ['BYE - NO GAME THIS WEEK']],
  ['without a club', { player: unsigned }, ['Player not currently signed to an QOR team']],
])('the game texts on a player’s card %s', (_name, week, texts) => {
  // `week` comes after `player`, so the case without a club can replace the player.
  render(<GameOfPlayer player={player} {...week} />)
  expect(screen.getAllByText(/./).map(({ props }) => String(props.children))).toEqual(texts)
})
