/*
 * Checks how scheduled games, live summaries and club records are merged into the cards of one
 * week. A single call covers four games, each varied in its own way. The summaries are built
 * through the gateway's own model, so the test also relies on its field names.
 */
import { liveSummaries } from '@/api/gateway/football/models/liveSummaries'
import { getQorDisplaySchedule } from './displaySchedule'
import { getWeekString } from './selectors'

const week = { seasonType: 'REG', seasonValue: 2031, weekValue: 5 }
const gameTime = '2031-10-05T17:00:00.000Z'
const awayTeam = { id: 'a', abbreviation: 'ABC', nickName: 'Alpha Beta' }
const homeTeam = { id: 'h', abbreviation: 'XYZ', nickName: 'Big Gammas' }
const game = { awayTeam, gameTime, homeTeam, networkChannels: ['One'], week }

const summary = (gameId: string, phase: string, quarter: string) =>
  liveSummaries.GameSummaryFromJSON({
    awayTeam: { hasPossession: true, score: { total: 17 } },
    clock: '02:10',
    gameId,
    homeTeam: { hasPossession: false, score: { total: 24 } },
    phase,
    quarter,
  })

/**
 * The tuple is in the order in which a record is written: wins, losses, ties.
 */
const ofTeam = (
  teamId: string,
  [overallWin, overallLoss, overallTie]: [number, number, number],
) => ({
  abbreviation: '',
  fullName: '',
  nickName: '',
  overallLoss,
  overallTie,
  overallWin,
  teamId,
})

test('a week’s games have live scores, the clubs’ records and links', () => {
  // "TBD" among the channels hides the date, an empty week prevents a link, and an empty club id
  // drops the game.
  const games = [
    { ...game, id: 'open', networkChannels: ['One', 'TBD'] },
    { ...game, id: 'half', gameType: 'SCHEDULED' },
    { ...game, id: 'over', week: {} },
    { ...game, id: 'clubless', homeTeam: { id: '' } },
  ]
  // The summaries are in a different order from the games, so they must be matched by id. "open"
  // has none.
  const [open, half, over, ...others] = getQorDisplaySchedule({
    qorState: {
      gameDetails: [
        summary('over', 'FINAL_OVERTIME', 'OVERTIME'),
        summary('half', 'HALFTIME', 'HALFTIME'),
      ],
      games: { [getWeekString(week)]: games },
      teamRecords: [ofTeam('a', [10, 6, 1]), ofTeam('h', [4, 13, 0])],
    },
    week,
  })
  expect(others).toEqual([])
  // Without a summary the card falls back to score 0, period 1 and pregame. The tie count is
  // written only for the club that has one.
  expect(open).toMatchObject({
    awayTeam: { record: '10-6-1', score: 0, teamAbbr: 'ABC' },
    gameClock: '',
    gameDateAndTime: '',
    homeTeam: { record: '4-13' },
    period: 1,
    pregame: true,
    qorGameCenterUrl: expect.stringMatching('/games/alpha-beta-at-big-gammas-2031-reg-5$'),
  })
  expect(half).toMatchObject({
    awayTeam: { possession: true, score: 17 },
    gameClock: '02:10',
    gameDateAndTime: gameTime,
    halftime: true,
    ingame: true,
    pregame: false,
  })
  expect(over).toMatchObject({ ingame: false, period: 5, postgame: true })
  // The clubs' nicknames are known here; the empty week alone removes the link.
  expect(over?.qorGameCenterUrl).toBeUndefined()
})
