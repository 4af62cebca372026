import { getDraftInfo } from '@/api/draft/loads'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { VuzazadConfig } from '@/api/vuzazad/VuzazadConfig'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { getPositionCategories } from '@/domain/draft/selectors'
import { createVuzazadStore } from '@/store/getStore'
import { addTeam } from '../../server/leagues/membership'
import { DRAFTER } from '../../server/leagues/owners'
import { game, openTestServer } from '../../server/testing/testServer'

const TEAMS = 20
/**
 * Slot → number of places, fifteen in all. Slot 14 takes individual defensive players, which makes
 * the list of players longer.
 */
const SLOTS = { 1: 1, 2: 2, 3: 2, 4: 1, 8: 1, 10: 1, 14: 1, 20: 6 }
const MINUTE = 60_000

/**
 * Returns a store that is ready to enter the draft room of a large league, the server's messages to
 * a user who reconnects after the last pick, and the players that are loaded then.
 */
export const playDraft = async (name: string) => {
  const { ask, clock, leagues, server, signIn } = await openTestServer()
  const league = leagues.all.find((one) => one.name === name)
  if (!league) throw new Error(`No league ${name}`)
  league.maxTeams = TEAMS
  league.slots = SLOTS
  const members = new Set(league.teams.map(({ ownerUserId }) => ownerUserId))
  const others = leagues.people.filter(({ userId }) => !members.has(userId))
  for (const person of others.slice(0, TEAMS - league.teams.length)) addTeam(league, person)

  const origin = await server.listen({ host: '127.0.0.1', port: 0 })
  const authToken = { accessToken: await signIn(DRAFTER.email) }
  VuzazadConfig.register({ apiPath: origin, appKey: LOCAL_LEAGUE.appKey })
  QORAPIConfig.register({ baseUrl: origin, getAuthToken: async () => authToken })
  const store = createVuzazadStore()
  await store.dispatch(getGameRosterSlotsAndStats())
  await store.dispatch(getDraftInfo({ leagueId: league.id, mockDraft: false }))
  const positionCategories = getPositionCategories(store.getState().draftState).join()
  const players = await ask('GET', game('v2/players/draftclient', { positionCategories }))
  await server.close()

  const teamId = leagues.teamOf(league.id, DRAFTER.userId)?.id ?? ''
  const { room } = leagues.drafts.admit(league, teamId, DRAFTER.userId)
  // Without anybody in the room, this league would postpone its draft.
  room.enter(teamId, { send: () => undefined })
  while (room.phase() !== 'over') {
    clock.now += MINUTE
    leagues.settle()
  }
  const frames: string[] = []
  room.enter(teamId, { send: (frame) => frames.push(JSON.stringify(frame)) })
  return { frames, leagueId: league.id, players: players.data, store, teamId }
}

export type PlayedDraft = Awaited<ReturnType<typeof playDraft>>
