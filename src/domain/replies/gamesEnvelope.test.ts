/*
 * Checks which season's game is picked from a reply, with one table row for each rule and the
 * season as the expected result.
 */
import {
  getCurrentSeasonGame,
  getCurrentSeasonOrFirstGame,
  getFirstGame,
  getLastGame,
} from './gamesEnvelope'

/**
 * The later season is written first, to show that the order comes from the whole-number keys and
 * not from the writing.
 */
const games = { 2023: { season: '2023' }, 2022: { season: '2022' } }
/**
 * The id is `unknown` so that a row can also pass a number, which doesn't count as naming a game.
 */
const naming = (currentGameId: unknown) => ({ games, systemConfig: { currentGameId } })

test.each([
  ['the current game is found by its id', getCurrentSeasonGame, naming('2023'), '2023'],
  ['no game is current without a configuration', getCurrentSeasonGame, { games }, undefined],
  ['the current game is used, not the first', getCurrentSeasonOrFirstGame, naming('2023'), '2023'],
  [
    'the first game doesn’t replace a missing current game',
    getCurrentSeasonOrFirstGame,
    naming('2020'),
    undefined,
  ],
  [
    'the first game is used if the current id isn’t a text',
    getCurrentSeasonOrFirstGame,
    naming(2023),
    '2022',
  ],
  ['the first game is the earliest season', getFirstGame, naming(''), '2022'],
  ['a reply without games has no first game', getFirstGame, { games: {} }, undefined],
  ['the last game is the latest season', getLastGame, { games }, '2023'],
])('%s', (_name, pick, reply, season) => {
  expect(pick(reply)?.season).toBe(season)
})
