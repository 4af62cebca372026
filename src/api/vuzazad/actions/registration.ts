/*
 * Each action pairs an operation's types with a `call` and a rule for the payload. Most calls come
 * from `send`, which gets an endpoint and the name of a reply member, and most payloads are the
 * reply alone. Activating a league and getting its join link have their own calls with their own
 * errors, and these two set `rejectsWith: 'error'`. The two directory loads set `withToken:
 * false`.
 */
import { asyncAction } from '@/store/asyncAction'
import { valueAt } from '@/util/shapeRecord'
import { Autopick } from '../services/Autopick'
import type { Fields, OfLeague } from '../services/endpoint'
import { Game } from '../services/Game'
import { Leagues } from '../services/Leagues'
import { Registration } from '../services/Registration'
import { leagueOperation, replyAlone, send, withMember } from './operation'

// Finds, creates, joins and renews leagues.

export const createLeague = asyncAction({
  types: leagueOperation('CREATE_LEAGUE'),
  call: send(Registration.createLeague, 'results'),
  toPayload: replyAlone,
})

export const joinLeague = asyncAction({
  types: leagueOperation('JOIN_LEAGUE'),
  call: send(Registration.joinLeague, 'results'),
  toPayload: replyAlone,
})

/** This action is for the league's other apps. */
export const joinLiveDraftLobbyLeague = asyncAction({
  types: leagueOperation('JOIN_LIVE_DRAFT_LOBBY_LEAGUE'),
  call: send(Game.joinLiveDraftLobbyLeague, 'results'),
  toPayload: replyAlone,
})

export const applyJoinLeague = asyncAction({
  types: leagueOperation('APPLY_JOIN_LEAGUE'),
  call: send(Registration.applyJoinLeague, 'results'),
  toPayload: replyAlone,
})

export const createAutopickTeam = asyncAction({
  types: leagueOperation('CREATE_AUTOPICK_TEAM'),
  call: send(Registration.createAutopickTeam, 'results'),
  toPayload: replyAlone,
})

export const editDraftStatus = asyncAction({
  types: leagueOperation('EDIT_DRAFT_STATUS'),
  call: send(Autopick.editDraftStatus, 'games'),
  // The reply goes under its own name here, so a reducer has to read `payload.autopicksResponse`,
  // not the payload itself.
  toPayload: (autopicksResponse) => ({ autopicksResponse }),
  failure: 'silent',
})

export const activateLeague = asyncAction({
  types: leagueOperation('ACTIVATE_LEAGUE'),
  call: async (params: OfLeague & { readonly gameId: string }, { userToken }) => {
    const reply = await Registration.activateLeague({ params, userToken })
    // An empty reply skips this check and throws the error below, so callers get that message
    // instead of one about a missing member.
    if (reply) return withMember('results', reply)
    throw new Error('send reminder activate league error')
  },
  toPayload: replyAlone,
  rejectsWith: 'error',
})

export const reminderActivateLeague = asyncAction({
  types: leagueOperation('REMINDER_ACTIVATE_LEAGUE'),
  call: send(Registration.reminderactivateleague, 'results'),
  toPayload: replyAlone,
})

export const leagueDirectory = asyncAction({
  types: leagueOperation('GET_LEAGUE_DIRECTORY'),
  withToken: false,
  call: send<Fields, unknown>(Registration.leagueDirectory, 'games'),
  toPayload: replyAlone,
  // The key is the same for all searches, whatever their filters, so a new search also outdates an
  // older one with other filters.
  newestOf: () => 'the directory',
  // An offset of '25' is a next page. '0' is the first page, and so is a missing offset, since
  // `Number(undefined)` is NaN and NaN > 0 is false.
  isNextPage: ({ offset }) => Number(offset) > 0,
})

export const leagueDirectoryDraftDates = asyncAction({
  types: leagueOperation('GET_LEAGUE_DIRECTORY_DRAFT_DATES'),
  withToken: false,
  call: send(Registration.leagueDirectoryDraftDates, 'games'),
  toPayload: replyAlone,
  newestOf: () => 'the dates',
})

export const getJoinLeagueUrl = asyncAction({
  types: leagueOperation('GET_LEAGUE_JOIN_LEAGUE_URL'),
  call: async (params: OfLeague, { userToken }) => {
    const reply = await Leagues.joinLeagueUrl({ params, userToken })
    const url = valueAt(reply, 'data', 'attributes', 'url')
    // An empty string is treated like a missing URL, so a success has a link that isn't empty.
    if (typeof url === 'string' && url) return url
    throw new Error('League URL could not be fetched at this time')
  },
  // The URL comes without its league, so the id is added from the params.
  toPayload: (url, { leagueId }) => ({ leagueId, url }),
  rejectsWith: 'error',
})
