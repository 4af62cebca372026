/*
 * Answers requests about the acting user: who is signed in, which leagues they have and in which
 * order. One function builds the league reply. The reading route adds last season's game to it on
 * request, and the ordering route stores the new order first and then sends the same reply, so the
 * answer is built from the state after the change.
 */
import { isRecord } from '@/util/values'
import { createFields, readJson } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { autopickRecords } from './autopickRoutes'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { lastSeasonGame } from './lastSeason'
import { projectedLeagueRecord, userRecords } from './leagueRecords'

/** The user is empty if nobody has signed in, or if an administrator acts for an unknown id. */
const userRecord = (call: GameCall) => {
  const user = call.actingUser()
  return {
    loginUser: {
      isUserLoggedIn: Boolean(user),
      vuzazadUser: {
        userId: user?.userId ?? '',
        hasAdminPrivileges: user?.isAdministrator ?? false,
        isWinner: user ? call.leagues.winners.has(user.userId) : false,
      },
      qorUser: user
        ? { emailAddress: user.email, name: call.choices.names.get(user.userId) ?? user.name }
        : {},
    },
  }
}

/** Devices without a user get an empty list. */
export const userLeagues = (call: GameCall, results?: object) => {
  const user = call.actingUser()
  const leagues = user ? call.leagues.leaguesOf(user.userId) : []
  // Pairs of id and record become an object in the reply. Keys that look like integers would be
  // listed by number there, so the object can't carry the user's own order of leagues.
  const records = leagues.map((league) => [league.id, projectedLeagueRecord(call, league)])
  return envelope(
    call.season,
    { leagues: Object.fromEntries(records), autopicks: autopickRecords(call, user?.userId) },
    { users: userRecords(call, leagues, user), ...(results && { results }) },
  )
}

const withLastSeason = (call: GameCall) => {
  const reply = userLeagues(call)
  if (!call.fields.flag('previousGame')) return reply
  const userId = call.actingUser()?.userId
  const own = [...call.lastSeason.leagues.values()].filter(({ teams }) =>
    teams.some(({ ownerUserId }) => ownerUserId === userId),
  )
  const before = lastSeasonGame(call.lastSeason, own, call.origin)
  // If both parts had the same game id, the current season's entry would win, because it is spread
  // last.
  return { ...reply, games: { ...before, ...reply.games } }
}

const readOrder = (body: unknown): string[] => {
  const text = body instanceof FormData ? body.get('leaguesOrder') : undefined
  const order = readJson(String(text))
  if (!Array.isArray(order) || !order.every(isRecord)) {
    throw new RequestError(400, 'leaguesOrder', 'The order of the leagues could not be read.')
  }
  // Places are compared as numbers, so 10 comes after 2. Entries { leagueId: 'a', order: 2 } and {
  // leagueId: 'b', order: 1 } give ['b', 'a']; equal places keep the order in which they were
  // sent.
  return order
    .map(createFields)
    .map((entry) => ({ leagueId: entry.text('leagueId'), place: Number(entry.text('order')) }))
    .sort((one, other) => one.place - other.place)
    .map(({ leagueId }) => leagueId)
}

const editOrder = (call: GameCall) => {
  call.leagues.orderLeagues(call.user().userId, readOrder(call.body))
  return userLeagues(call, { status: 'success' })
}

export const USER_ROUTES: readonly GameRoute[] = [
  ['GET', '/user', userRecord],
  ['GET', '/user/leagues', withLastSeason],
  ['POST', '/user/editleaguesorder', editOrder],
]
