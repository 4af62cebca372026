/*
 * Runs sequences of actions through `playerReducer` and compares the resulting slice with the
 * expected one. Small builders make the payloads: `reply` nests data under game 9 and league 7,
 * `roster` and `search` wrap such a reply in an action, and `move` does so for additions and
 * drops. `stateAfter` applies its actions in the order given to a fresh initial state, so a test
 * describes replies arriving one after another. The cases cover merging, reloading, paging,
 * changes of owner, purges and statuses.
 */
import { appStateActions } from '@/store/actionTypes/appState'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import type { AppAction } from '@/store/types'
import { getInitialPlayerState, playerReducer } from './playerSlice'
import { getWaiverEnd } from './selectors'
import type { PlayerState } from './types'

/**
 * `reduce` also hands the reducer the index and the whole array. A reducer with a meaningful third
 * parameter would need a wrapper here.
 */
const stateAfter = (...actions: AppAction[]): PlayerState =>
  actions.reduce(playerReducer, getInitialPlayerState())

/**
 * What a test puts into a reply, without the nesting. Data missing here becomes an empty object in
 * `reply`.
 */
interface Sent {
  readonly players?: object
  /** The same players' data in the league. */
  readonly inLeague?: object
  /**
   * Further members, such as `news`, end up beside `players` in game 9.
   */
  readonly [member: string]: unknown
}

/**
 * Lifts `qorGames` out of the game's members to the top level, next to `games`. `league` is spread
 * after `players: inLeague`, so a `players` member in it would replace the league's data.
 */
const reply = (
  { inLeague = {}, players = {}, qorGames = {}, ...game }: Sent,
  league: object = {},
) => ({
  games: { 9: { leagues: { 7: { players: inLeague, ...league } }, players, ...game } },
  qorGames,
})

/**
 * The league and week stand in `params`, not in the reply. They are the reason why owners are
 * expected under league 7 and week 5.
 */
const roster = (sent: Sent): AppAction => ({
  type: teamRosterActions.GET_TEAM_ROSTER_SUCCESS,
  payload: { params: { leagueId: '7', week: 5 }, response: reply(sent) },
})

/**
 * Refers to game `g` in week 5 of 2026 by its id alone, so that another reply can supply the
 * game's data.
 */
const found = { week: { 2026: { 5: { qorGameId: 'g' } } } }

/**
 * One page of results. Only a page with `a` says anything about an owner, namely team 3, and the
 * total is 60 however many ids are sent. `more` is spread last and adds to the payload, as
 * `compare: true` does.
 */
const search = (playerIds: readonly string[], offset: number, more: object = {}): AppAction => ({
  type: playerActions.GET_PLAYERS_SUCCESS,
  payload: {
    leagueId: '7',
    playersResponse: reply(
      {
        players: Object.fromEntries(
          playerIds.map((id) => [id, { name: `Player ${id}`, stats: {}, qorGames: found }]),
        ),
        inLeague: playerIds.includes('a') ? { a: { ownerTeamId: '3' } } : {},
      },
      { searchResults: { leaguePlayers: { params: { offset }, playerIds, totalPlayerCount: 60 } } },
    ),
    selectedWeek: 5,
    ...more,
  },
})

/**
 * Shares the person id with `everybody`, so both kinds of reply describe the same player.
 */
const back = { playerId: 'a', name: 'A. Back', qorGlobalEntityId: 'person a' }

/**
 * The entry's own id is the person id, and `legacyIds` ties it to player `a`. The team's
 * abbreviation has to be found in `included` through the id `club`. Being a function, it gives new
 * objects on each call, which the test of reloading needs.
 */
const everybody = () => ({
  data: [
    {
      id: 'person a',
      attributes: {
        injuryGameStatus: 'Out',
        legacyIds: { vuzazadPlayerId: 'a' },
        name: 'A. Back',
      },
      relationships: { qorTeam: { data: { id: 'club' } } },
    },
  ],
  included: [{ id: 'club', type: 'qor-teams', attributes: { abbr: 'HBR' } }],
})

describe('a reply with players', () => {
  // `gone` has no entry in the reply's `news`, so the player is expected to have one piece of
  // news, not two.
  const first = roster({
    players: {
      a: { ...back, news: ['n1', 'gone'], qorGames: { week: { 2026: { 5: { qorGameId: 'g' } } } } },
    },
    inLeague: { a: { ownerTeamId: '3', waiverEndDate: '2026-10-28' } },
    news: { n1: { title: 'He plays' } },
    qorGames: { g: { gameClock: 'Q1 3:00' } },
  })

  test('has the players’ names, owners in that week, news and games', () => {
    const { globalEntityIds, playerId, players } = stateAfter(first)
    // Owners are kept by league and then week, so team 3 is at 7, then 5. The game joins the
    // player's reference with the entry `g` of `qorGames`.
    expect(players?.a).toMatchObject({
      ...back,
      news: [{ title: 'He plays' }],
      qorGames: { 2026: { 5: { gameClock: 'Q1 3:00', qorGameId: 'g' } } },
      vuzazadTeam: { 7: { 5: '3' } },
      waiverEndDate: '2026-10-28',
    })
    // The person id leads back to the player's id, which replies with nothing but person ids
    // depend on.
    expect([globalEntityIds, playerId]).toEqual([{ 'person a': 'a' }, 'a'])
  })

  test('adds fields to the players; a missing waiver date means that the waivers are over', () => {
    const { players } = stateAfter(
      first,
      roster({ players: { a: { advanced: [], position: 'RB' } }, inLeague: { a: {} } }),
    )
    // The second reply has neither a name nor news, so both must come from the first. `[{}]` asks
    // for exactly one piece of news, whatever it contains.
    expect(players?.a).toMatchObject({ name: 'A. Back', news: [{}], position: 'RB' })
    // The second reply does list the player in league 7, only without a date or an owner. That
    // counts as knowledge: both become null instead of keeping the first reply's values.
    expect(players?.a?.waiverEndDate).toBeNull()
    expect(players?.a?.vuzazadTeam?.[7]?.[5]).toBeNull()
  })

  test('has the league’s fields in place of the player’s own, even if those have changed', () => {
    const load = (injuryGameStatus: string) =>
      roster({ players: { a: { injuryGameStatus } }, inLeague: { a: { injuryGameStatus: 'Out' } } })
    // The league's value is the same in both replies while the player's own changes. An update
    // that skipped unchanged league fields would let "Doubtful" through.
    expect(stateAfter(load('Out'), load('Doubtful')).players?.a?.injuryGameStatus).toBe('Out')
  })

  test('from one league keeps the waivers of another league', () => {
    const player = stateAfter(first, {
      type: teamRosterActions.GET_TEAM_ROSTER_SUCCESS,
      payload: {
        params: { leagueId: '8', week: 5 },
        response: {
          games: { 9: { leagues: { 8: { players: { a: {} } } }, players: { a: back } } },
        },
      },
    }).players?.a
    // The reply for league 8 has no waiver date, and the date is asked for by league: 7 still has
    // the one from `first`, 8 has none.
    const ends = ['7', '8'].map((leagueId) => getWaiverEnd({ leagueId, player }))
    expect(ends).toEqual(['2026-10-28', null])
  })

  test('updates a game that a search has found', () => {
    const { players } = stateAfter(
      search(['a'], 0),
      roster({ players: { a: {} }, qorGames: { g: { gameClock: 'Q1 3:00' } } }),
    )
    // The roster's player is empty, so the link to `g` can only come from the search before it.
    expect(players?.a?.qorGames?.[2026]?.[5]).toEqual({ gameClock: 'Q1 3:00', qorGameId: 'g' })
  })

  test('replaces the games of a season, and a search in between removes none', () => {
    const games = (...weeks: number[]) => {
      const entries = weeks.map((week) => [week, { opponentAbbr: `in ${week}` }])
      return roster({
        players: { a: { qorGames: { week: { 2026: Object.fromEntries(entries) } } } },
      })
    }
    // Week 1 is in the first reply but not in the second, so it has to go. The search refers to a
    // game in week 5 for which no reply here has data, and the last roster has no games at all;
    // weeks 2 and 3 must outlast both.
    const state = stateAfter(
      games(1, 2, 3),
      games(2, 3),
      search(['a'], 0),
      roster({ players: { a: {} } }),
    )
    expect(state.players?.a?.qorGames).toEqual({
      2026: { 2: { opponentAbbr: 'in 2' }, 3: { opponentAbbr: 'in 3' } },
      week: null,
    })
  })
})

test.each([
  ['of a team', () => roster({ players: { a: back }, inLeague: { a: { ownerTeamId: '3' } } })],
  ['of a search', () => search(['a', 'b'], 0)],
  [
    'in the list of all players',
    () => ({ type: playerActions.GET_PLAYERS_V3_SUCCESS, payload: everybody() }),
  ],
])('reloading unchanged players %s leaves the slice unchanged', (_, load) => {
  const state = stateAfter(load())
  // `load` builds new but equal objects the second time, so `toBe` passes only if the reducer
  // hands back the very state it was given. Code that compares states by identity then sees no
  // change.
  expect(playerReducer(state, load())).toBe(state)
})

test('Kinetiq’s notes and charts are in one list: first the undated, then newest first', () => {
  const note = (title: string, publishedTimestamp?: string) => ({ publishedTimestamp, title })
  // The blurbs are sent oldest first and the undated note is in the other list, so neither the
  // order of sending nor joining the lists gives the expected result.
  const knq = {
    blurbs: [note('old', '2026-09-10'), note('new', '2026-09-12')],
    charts: [note('undated')],
  }
  const { players } = stateAfter(roster({ players: { a: { knq } } }))
  expect(players?.a?.knqNews?.map(({ title }) => title)).toEqual(['undated', 'new', 'old'])
})

test('pages of a search add up without duplicates, separately from the comparison’s search', () => {
  // The second search starts at offset 0 and so discards `x`. The page at offset 25 adds `c`,
  // while `b` keeps its first place. The last search is for the comparison and must leave the
  // filter's list alone.
  const state = stateAfter(
    search(['x'], 0),
    search(['a', 'b'], 0),
    search(['b', 'c'], 25),
    search(['z'], 0, { compare: true }),
  )
  // The later pages don't contain `a`, yet the league still knows the owner from the page that
  // did.
  expect(state).toMatchObject({
    comparePlayerIds: ['z'],
    filterPlayerIds: ['a', 'b', 'c'],
    filterPlayerTotal: 60,
    leaguePlayers: { 7: { a: { vuzazadTeamId: '3' } } },
  })
  expect(state.players?.a).toMatchObject({ name: 'Player a', vuzazadTeam: { 7: { 5: '3' } } })
})

/** The user looks at week 8, but the move takes effect in week 5. */
const move = (type: string, params: object, inLeague: object = {}): AppAction => ({
  type,
  payload: {
    presentWeek: 5,
    params: { leagueId: '7', returnWeek: 8, teamId: '1', ...params },
    response: reply({ inLeague }),
  },
})

// In the third case "" is a free place on the roster and must be skipped, while `a` is dropped. In
// the last one the drop puts `a` on waivers, so the following addition is just a claim and the
// owner stays null.
test.each<[string, AppAction[], string | null]>([
  ['added', [move(playerActions.ADD_PLAYER_SUCCESS, { addPlayerId: 'a' })], '1'],
  ['dropped', [move(playerActions.DROP_PLAYER_SUCCESS, { dropPlayerId: 'a' })], null],
  [
    'dropped for another',
    [
      move(playerActions.ADD_PLAYER_SUCCESS, { addPlayerId: 'a' }),
      move(playerActions.ADD_PLAYER_SUCCESS, { addPlayerId: 'b', dropPlayerIds: ['', 'a'] }),
    ],
    null,
  ],
  [
    'claimed from waivers',
    [
      move(
        playerActions.DROP_PLAYER_SUCCESS,
        { dropPlayerId: 'a' },
        { a: { waiverEndDate: 'Wed' } },
      ),
      move(playerActions.ADD_PLAYER_SUCCESS, { addPlayerId: 'a' }),
    ],
    null,
  ],
])('a player who is %s has the right owner in this and all later weeks', (_, moves, teamId) => {
  const { leaguePlayers, players } = stateAfter(...moves)
  expect(leaguePlayers?.[7]?.a?.vuzazadTeamId).toBe(teamId)
  // The move starts in the earlier of the weeks 8 and 5, so 5, 6 and 17 all have the new owner.
  expect(players?.a?.vuzazadTeam?.[7]).toMatchObject({ 5: teamId, 6: teamId, 17: teamId })
  // Weeks before the move stay unknown, which is undefined and not null: null would mean that the
  // player had no team.
  expect(players?.a?.vuzazadTeam?.[7]?.[4]).toBeUndefined()
})

test('replies with person ids update the right players', () => {
  // `stranger` isn't in the list of all players, so there is no player's id to store this entry
  // under.
  const inLeague = {
    data: ['person a', 'stranger'].map((id) => ({
      attributes: { waiverEndDate: '2026-10-28' },
      relationships: {
        player: { data: { id } },
        stats: { data: [{ id: 'r', type: 'player-season-ranks' }] },
      },
    })),
    included: [{ id: 'r', type: 'player-season-ranks', attributes: { rank: 4, season: '2026' } }],
  }
  // `playerId` holds a person id here, and `points` is expected to be stored as `pts`.
  const rest = { attributes: { playerId: 'person a', points: 81.5 } }
  // The list of all players has to come first, because it alone ties `person a` to `a`. The two
  // replies after it name only the person.
  const { players } = stateAfter(
    { type: playerActions.GET_PLAYERS_V3_SUCCESS, payload: everybody() },
    {
      type: playerActions.GET_LEAGUE_PLAYERS_V3_SUCCESS,
      payload: { params: { leagueId: '7' }, response: inLeague },
    },
    {
      type: leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS,
      payload: {
        params: { season: '2026' },
        response: { included: [{ ...rest, type: 'player-rest-of-season-projected-points' }] },
      },
    },
  )
  // Nobody is added for `stranger`, nor under the key `person a`.
  expect(Object.keys(players ?? {})).toEqual(['a'])
  expect(players?.a).toMatchObject({
    ...back,
    injuryGameStatus: 'Out',
    qorTeamAbbr: 'HBR',
    ranks: { season: { 2026: { rank: 4 } } },
    restOfSeasonProjectedStats: { season: { 2026: { pts: 81.5 } } },
    waiverEndDate: '2026-10-28',
  })
})

test('posts are read with their pictures, even if a date is unreadable', () => {
  const post = { created_at: 'Wed Oct 10 20:19:24 +0000 2018', full_text: 'Ready!', id_str: '1' }
  const posts = (...tweets: object[]) => ({
    type: playerActions.GET_PLAYERS_POSTS_SUCCESS,
    payload: {
      playerId: 'a',
      response: { data: tweets.map((tweetObject) => ({ attributes: { tweetObject } })) },
    },
  })
  // The large size is 600 wide and 300 high, which gives the ratio 2 expected below.
  const media = [
    { media_url_https: 'picture', sizes: { large: { h: 300, w: 600 } }, type: 'video' },
  ]
  const { players } = stateAfter(
    posts(
      post,
      { id_str: 'silent' },
      { ...post, created_at: 'yesterday', extended_entities: { media } },
    ),
  )
  // Three posts go in and two come out, since the one without a text is left out. A post without
  // media gets the ratio 1 and the type "photo". The unreadable date costs the post its timestamp,
  // but not its place in the list.
  expect(players?.a?.socialMediaPosts).toMatchObject([
    {
      imageAspectRatio: 1,
      imageContentType: 'photo',
      publishedTimestamp: '2018-10-10T20:19:24.000Z',
    },
    {
      imageAspectRatio: 2,
      imageContentType: 'video',
      imageUrl: 'picture',
      publishedTimestamp: '',
    },
  ])
})

test('a purge removes the players, but keeps their person ids', () => {
  const state = stateAfter(roster({ players: { a: back } }), { type: playerActions.PURGE_ALL })
  expect(state).toMatchObject({ globalEntityIds: { 'person a': 'a' }, players: null })
})

test('closing a profile removes the player’s news, but keeps games and statistics for lists', () => {
  const kept = { playerId: 'a', qorGames: { 2025: {} }, stats: { season: { 2025: { pts: '9' } } } }
  const held = { players: { a: { ...kept, news: [{}], videos: {} } } }
  // The state is put together by hand, so the player has exactly the fields in question.
  const closed = playerReducer(
    { ...stateAfter(), ...held },
    { type: playerActions.PURGE_PLAYER_DETAILS, payload: { params: { playerId: 'a' } } },
  )
  // `toEqual` also fails on leftover fields, so this shows both that the news and videos are gone
  // and that the rest is intact.
  expect(closed.players).toEqual({ a: kept })
})

test('each return to the foreground ends one pending load, that of the watch list last', () => {
  const waiting = [playerActions.GET_PLAYERS_PENDING, playerActions.EDIT_TEAM_WATCHLIST_PENDING]
  const { FOREGROUND } = appStateActions
  const first = stateAfter(...[...waiting, FOREGROUND].map((type) => ({ type })))
  // A status is the type of an action. After the first return only the load of players has failed,
  // and the watch list is still pending.
  expect(first).toEqual({ status: playerActions.GET_PLAYERS_FAILURE, watchlistStatus: waiting[1] })
  expect(playerReducer(first, { type: FOREGROUND }).watchlistStatus).toBe(
    playerActions.EDIT_TEAM_WATCHLIST_FAILURE,
  )
})

test('loading top players keeps the owners of all other players', () => {
  // The reply knows only `b`, whereas the owner of `a` comes from the search before it.
  const positions = { QB: { playerIds: ['b'], players: { b: { ownerTeamId: '4' } } } }
  const top: AppAction = {
    type: playerActions.GET_TOP_PLAYERS_SUCCESS,
    payload: {
      params: { count: 1, leagueId: '7', season: '2026', statsType: 'weekPts' },
      topPlayersResponse: reply({}, { positions }),
    },
  }
  // Replacing the league's players with those of the reply would leave just `b`.
  const owned = stateAfter(search(['a', 'b'], 0), top).leaguePlayers?.['7']
  expect(Object.keys(owned ?? {})).toEqual(['a', 'b'])
})
