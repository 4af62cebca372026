/** @jest-environment node */
import { toScheduleGame } from '@/domain/qor/displaySchedule'
import { openTestServer } from '../testing/testServer'

/**
 * The promise is shared, so the test and the cleanup wait for the same server.
 */
const opened = openTestServer()
afterAll(async () => (await opened).server.close())

test('a game’s card opens its page, which says if nobody scored and can have a video', async () => {
  const { season, server } = await opened
  const sideOf = (code: string) => {
    const { abbreviation, id, nickName } = season.club(code)
    return { abbreviation, id, nickName }
  }
  let films = 0
  for (const week of [season.currentWeek(), season.currentWeek() + 1]) {
    for (const game of season.gamesOfWeek(week)) {
      // The address comes from the app's own schedule code, so the test fails if the app and the
      // server stop forming the same slugs.
      const { qorGameCenterUrl = '' } = toScheduleGame(
        {
          id: game.qorGameId,
          awayTeam: sideOf(game.awayAbbreviation),
          homeTeam: sideOf(game.homeAbbreviation),
          networkChannels: [game.network],
          week: { seasonType: 'REG', seasonValue: Number(season.year), weekValue: week },
        },
        {},
      )
      const page = await server.inject(new URL(qorGameCenterUrl).pathname)
      // Comparing the address along with the status makes a failure name the game.
      expect([qorGameCenterUrl, page.statusCode]).toEqual([qorGameCenterUrl, 200])
      // Neither score can be below 0, so a sum of 0 means that nobody has scored.
      const { awayScore, homeScore } = season.gameState(game)
      expect(page.body.includes('haven’t scored yet')).toBe(awayScore + homeScore === 0)
      if (page.body.includes('qor-o-media-player')) films += 1
    }
  }
  // Without this count, the test would pass even if no page had a video.
  expect(films).toBeGreaterThan(0)
})
