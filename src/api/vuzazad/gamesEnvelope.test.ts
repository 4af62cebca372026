import {
  getCurrentSeasonGame,
  getCurrentSeasonOrFirstGame,
  getFirstGame,
  getLastGame,
} from './gamesEnvelope'

const games = { 2023: { season: '2023' }, 2022: { season: '2022' } }
const naming = (currentGameId: unknown) => ({ games, systemConfig: { currentGameId } })

test.each([
  ['the current game by its id', getCurrentSeasonGame, naming('2023'), '2023'],
  ['no current game without a configuration', getCurrentSeasonGame, { games }, undefined],
  ['the named game, not the first', getCurrentSeasonOrFirstGame, naming('2023'), '2023'],
  ['nothing for a name without a game', getCurrentSeasonOrFirstGame, naming('2020'), undefined],
  ['the first where the name is no text', getCurrentSeasonOrFirstGame, naming(2023), '2022'],
  ['the earliest season first', getFirstGame, naming(''), '2022'],
  ['nothing in a reply without games', getFirstGame, { games: {} }, undefined],
  ['the latest season last', getLastGame, { games }, '2023'],
])('%s', (_name, pick, reply, season) => {
  expect(pick(reply)?.season).toBe(season)
})
