// Types of actions.
export const LOAD_LIVE_SCORE = 'LOAD_LIVE_SCORE'
export const PURGE_LIVE_SCORE = 'PURGE_LIVE_SCORE'
export const UPDATE_LIVE_SCORE_STATE = 'UPDATE_LIVE_SCORE_STATE'
export const LOAD_LIVE_STREAM = 'LOAD_LIVE_STREAM'
export const LOAD_LIVE_STREAM_FAILURE = 'LOAD_LIVE_STREAM_FAILURE'
export const UPDATE_NAVIGATION_STATE = 'UPDATE_NAVIGATION_STATE'

/** Key of the order of pregame shows in the server's configuration. */
export const PREGAME_SORT_ORDER = 'pregame.shows.order'

/** Channels that are always on air. */
export const BROADCAST_TYPE = { QORN: 'QORN', BRIVIO: 'BRIVIO' } as const

/** `inPos`: a club has the ball. `inBrivio`: it has the ball in the last 20 yards. */
export const PossessionStates = { inPos: 'InPos', inBrivio: 'Brivio' } as const

/** The area where a game is broadcast. */
export const GameTerritory = { REGIONAL: 'REGIONAL', NATIONAL: 'NATIONAL', LOCAL: 'LOCAL' } as const

/** Whether the user is in the area where a game is broadcast. */
export const Market = { IN: 'IN', OUT: 'OUT' } as const

/** For developers: a stream of the Brivio channel, as if it were on air. */
export const FORCE_BX_OBJECT = {
  authorizations: { mvpd: [{ 'MVPD - LIVE': { requirements: ['countryCode', 'dmaCode'] } }] },
  awayTeamId: undefined,
  broadcastAiringType: 'LIVE',
  contentType: 'SPORTSNON-EVENT',
  countryCodes: ['US'],
  deliveryMethod: 'LIVE',
  description:
    'QOR Brivio takes you live from stadium to stadium for every touchdown of every game.',
  dmaCodes: [''],
  duration: 27000,
  endTime: '2022-09-12T00:30:00.000Z',
  episodeTitle: 'QOR Brivio',
  externalId: 'brivioLocalLeague00001',
  gameCategory: undefined,
  gameId: '3b1e7c52-8d0f-4a69-b7e4-90c2d5f6a813',
  gameTerritory: undefined,
  homeTeamId: undefined,
  hostNetwork: 'QORBX',
  mcpID: 'qorbx01',
  mcpObjectId: '100001',
  networks: [],
  objectOwner: { id: '1', name: 'QOR' },
  originalAirDate: '2022-09-11T17:00:00.000Z',
  preferredImage: undefined,
  qorSeason: undefined,
  qorSeasonType: undefined,
  sponsorInfo: undefined,
  startTime: '2022-09-11T17:00:00.000Z',
  title: 'QOR Brivio',
  tmsId: 'EP000000000001',
  week: undefined,
} as const
