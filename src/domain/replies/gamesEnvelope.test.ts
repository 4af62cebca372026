import {
  getCurrentSeasonGame,
  getCurrentSeasonOrFirstGame,
  getFirstGame,
  getLastGame,
} from './gamesEnvelope'

const games = { 2023: { season: '2023' }, 2022: { season: '2022' } }
const naming = (currentGameId: unknown) => ({ games, systemConfig: { currentGameId } })

test.each([
  ['returns the current game by its id', getCurrentSeasonGame, naming('2023'), '2023'],
  ['returns no current game without a configuration', getCurrentSeasonGame, { games }, undefined],
  ['prefers the current game to the first', getCurrentSeasonOrFirstGame, naming('2023'), '2023'],
  [
    'returns nothing if the current game is missing',
    getCurrentSeasonOrFirstGame,
    naming('2020'),
    undefined,
  ],
  [
    'returns the first game if the current id isn’t a text',
    getCurrentSeasonOrFirstGame,
    naming(2023),
    '2022',
  ],
  ['returns the earliest season as the first game', getFirstGame, naming(''), '2022'],
  ['returns nothing for a reply without games', getFirstGame, { games: {} }, undefined],
  ['returns the latest season as the last game', getLastGame, { games }, '2023'],
])('%s', (_name, pick, reply, season) => {
  expect(pick(reply)?.season).toBe(season)
})
