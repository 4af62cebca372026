/*
 * Lists and joins mock drafts, and manages the queue for instant drafts. The two halves answer
 * differently: mock drafts use the season's envelope, while the queue sends a resource document
 * made by `lobbyRecord`. The drafts themselves are kept in `leagues.drafts`, and these functions
 * only pass on requests and shape the results.
 */
import { RequestError } from '../http/RequestError'
import type { GameCall, GameRoute } from './call'
import { resource } from './documents'
import { envelope } from './envelope'

// Mock drafts and instant drafts, which users can join without being in a league.

const mockDrafts = (call: GameCall) => {
  const { leagues, season, user } = call
  const listed = leagues.drafts.mocks.listed(user().userId)
  // `isOpen` comes with each listed draft and decides which teams are free. With 10 teams of which
  // 7 are open, `numTeams` is 3. Open teams are still listed, with an empty name and manager, so
  // that the app has a `teamId` to join with.
  const records = listed.map(({ isOpen, kind, league, startsAt }) => [
    league.id,
    {
      mockLeagueId: league.id,
      draftDateTime: new Date(startsAt).toISOString(),
      draftFormat: kind.draftFormat,
      maxTeams: league.maxTeams,
      numTeams: league.teams.filter((team) => !isOpen(team)).length,
      rosterSettingsType: kind.roster,
      scoringSettingsType: kind.scoring,
      teams: league.teams.map((team) => ({
        teamId: team.id,
        isOpen: isOpen(team),
        name: isOpen(team) ? '' : team.name,
        managerUserId: isOpen(team) ? '' : team.ownerUserId,
      })),
    },
  ])
  // The separate list of ids carries the order, because an object's keys needn't keep it.
  return envelope(season, {
    mockDraftLeagueIds: listed.map(({ league }) => league.id),
    mockDraftLeagues: Object.fromEntries(records),
  })
}

const joinMockDraft = (call: GameCall) => {
  const { fields, leagues, season, user } = call
  leagues.drafts.mocks.join(fields.text('mockLeagueId'), fields.text('teamId'), user())
  return envelope(season, {}, { results: { status: 'success' } })
}

const FORMATS = ['auction', 'standard']

/**
 * While there is no league yet, the resource still needs an id, and "waiting" takes its place.
 */
const lobbyRecord = (leagueId: string | null, attributes: Readonly<Record<string, unknown>>) => ({
  data: resource('live-draft-lobby-queues', leagueId ?? 'waiting', attributes),
})

const joinLobby = ({ fields, leagues, user }: GameCall) => {
  const draftFormat = fields.text('draftFormat')
  // Refused before `wait` is called, so an unknown format never puts the user in a queue.
  if (!FORMATS.includes(draftFormat)) {
    throw new RequestError(400, 'draftFormat', `A draft is one of: ${FORMATS.join(', ')}.`)
  }
  const { free, leagueId, teamId } = leagues.drafts.instant.wait(user(), draftFormat)
  // A league id means that the draft has been found. Until then `leagueId` is empty and the status
  // tells the app to keep waiting.
  const status = leagueId ? 'ready' : 'waiting'
  return lobbyRecord(leagueId, { leagueId, numOpenSlotsRemaining: free, status, teamId })
}

const leaveLobby = ({ leagues, user }: GameCall) => {
  leagues.drafts.instant.leave(user().userId)
  // Sends the same fields as a waiting reply, but as nulls, so the shape doesn't change after
  // leaving.
  const nothing = { leagueId: null, numOpenSlotsRemaining: null, teamId: null }
  return lobbyRecord(null, { ...nothing, status: 'left' })
}

export const OPEN_DRAFT_ROUTES: readonly GameRoute[] = [
  ['GET', '/game/mockdraftleagues', mockDrafts],
  ['GET', '/game/joinmockdraftleague', joinMockDraft],
  ['GET', '/game/joinlivedraftlobbyqueue', joinLobby],
  ['GET', '/game/leavelivedraftlobbyqueue', leaveLobby],
]
