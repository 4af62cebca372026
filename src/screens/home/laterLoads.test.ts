/*
 * Checks when home asks for playoff matchups, by counting the fake backend's requests. One store
 * serves all the steps, so that what an earlier step has loaded can spare a later request.
 */
import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { loadPlayoffs } from './laterLoads'

const leaguesOf = (more: object = {}) =>
  sampleReply({ [currentGameId]: [sampleLeague('7', { ...more })] }, { leagueIds: ['7'] })

const inWeek = (week: number) => ({
  systemConfig: { currentGameId },
  games: { [currentGameId]: { season: '2025', state: { isSeasonStarted: true, week } } },
})

test('in playoff weeks, home loads matchups without points, and not again right away', async () => {
  const playoffs = { playoffsStartWeek: '15', playoffsEndWeek: '17' }
  const answers = {
    'league/matchups': leaguesOf(),
    'league/settings': leaguesOf({ settings: playoffs }),
    'user/leagues': leaguesOf(),
  }
  const { dispatch } = openStore()
  // Loads the week and the leagues first, because the playoff load reads both from the store. Only
  // the requests after those are returned.
  const askedIn = async (week: number) => {
    backend({ ...answers, 'game/state': inWeek(week) })
    await dispatch(getGameState())
    await dispatch(getUserLeaguesAndSettings({}))
    const before = requests().length
    await dispatch(loadPlayoffs())
    return requests().slice(before)
  }
  // Week 14 is before the playoffs, so nothing is asked. Week 15 asks once, and its repetition is
  // answered from the cache. Week 16 asks again, because the week is part of the cache's key.
  expect(await askedIn(14)).toEqual([])
  expect(await askedIn(15)).toEqual([expect.stringMatching(/^league\/matchups.*week=15/)])
  expect(await askedIn(15)).toEqual([])
  expect(await askedIn(16)).toEqual([expect.stringMatching(/^league\/matchups.*week=16/)])
})
