/*
 * Runs `followDrafts` against a fake server and a real store, at five moments around a draft. Each
 * case first loads one draft status into the store, then lets the server answer with another or
 * the same, and counts the requests and screen reloads that follow.
 */
import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { seasonMoment } from '@/loading/seasonMoment'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { MINUTE } from '@/util/durations'
import { followDrafts } from './followDrafts'

/**
 * `Date.UTC` counts months from 0, so 9 is October.
 */
const DRAFT_AT = Date.UTC(2025, 9, 25, 16)

/**
 * Replaces the server's answers. The time that counts as now is `serverTime`, not the device's
 * clock, so a case can be placed before or after the draft without fake timers.
 */
const answer = (draftStatus: string, serverTime: number) => {
  const league = sampleLeague('7', { draftDateTime: new Date(DRAFT_AT).toISOString(), draftStatus })
  backend({
    'game/state': {
      systemConfig: { currentGameId },
      games: { [currentGameId]: { season: '2025', state: { serverTime } } },
    },
    'user/leagues': sampleReply({ [currentGameId]: [league] }, { leagueIds: ['7'] }),
  })
}

// The columns are the name, the status in the store, the time since the draft's begin, the status
// on the server, and the expected counts of requests and reloads. In the second row the status
// stays the same, and the reload comes from the draft entering the list of drafts under way.
test.each([
  ['long before it opens, nothing loads', 'predraft', -90 * MINUTE, 'draft', [0, 0]],
  ['when it opens, the screens load again', 'predraft', -50 * MINUTE, 'draft', [1, 1]],
  ['while it goes on, only the leagues load', 'draft', 10 * MINUTE, 'draft', [1, 0]],
  ['when it ends, the screens load again', 'draft', 50 * MINUTE, 'postdraft', [1, 1]],
  ['after its end, nothing loads', 'postdraft', 90 * MINUTE, 'postdraft', [0, 0]],
])('a draft: %s', async (_name, known, sinceBegin, present, [asked, moments]) => {
  const { dispatch } = openStore()
  answer(known, DRAFT_AT + sinceBegin)
  await dispatch(getGameState())
  await dispatch(getUserLeagues({}))
  // The store still holds the earlier status here. Only a request made by `followDrafts` can bring
  // in this one.
  answer(present, DRAFT_AT + sinceBegin)
  // The two loads above made requests as well, so only the difference from here on is checked.
  const before = { moment: seasonMoment.get(), requests: requests().length }
  await dispatch(followDrafts())
  expect(requests().length - before.requests).toBe(asked)
  expect(seasonMoment.get() - before.moment).toBe(moments)
})
