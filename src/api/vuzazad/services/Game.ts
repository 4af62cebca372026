import { getCurrentSeasonGame } from '@/domain/replies/gamesEnvelope'
import { setLeagueTime } from '@/util/leagueTime'
import { valueAt } from '@/util/shapeRecord'
import { getRequest } from '../request'
import { endpoints, type Fields } from './endpoint'

const { change, get, post } = endpoints('v2')

/** Makes a method for a load without a token. */
const load =
  (apiEndpoint: string, requestTranslations = false) =>
  ({ params }: { readonly params?: Fields } = {}) =>
    getRequest({ apiEndpoint, apiVersion: 'v2', params, requestTranslations })

const loadState = load('game/state')

export const Game = {
  joinLiveDraftLobbyLeague: post<Fields>('game/joinlivedraftlobbyleague'),
  // Not a `change`: the lobby repeats it, so screens needn't load again after a lost answer.
  joinLiveDraftLobbyQueue: get<{ readonly draftFormat: string }>('game/joinlivedraftlobbyqueue'),
  joinMockDraftLeague: change<{ readonly mockLeagueId: string; readonly teamId: string }>(
    'game/joinmockdraftleague',
  ),
  leaveLiveDraftLobbyQueue: get('game/leavelivedraftlobbyqueue'),
  mockDraftLeagues: get('game/mockdraftleagues'),
  notifications: load('game/notifications', true),
  rosterSlots: load('game/rosterslots', true),
  settings: load('game/settings'),
  state: async () => {
    const reply = await loadState()
    setLeagueTime(Number(valueAt(getCurrentSeasonGame(reply), 'state', 'serverTime')))
    return reply
  },
  stats: load('game/stats', true),
  teamLogos: load('game/teamlogos'),
}
