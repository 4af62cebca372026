/*
 * Turns the backend's untyped replies about drafts into the shapes that the draft state holds. The
 * tables pair each field with a converter, and `shapeRecord` applies them to what was sent. A
 * draft info reply is narrowed to one league, whose teams pass through `toTeam` together with the
 * reply's users and end up keyed by id. The list of mock drafts takes a shorter path: ids first,
 * then their records, then the table.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { decimal, orElse, textOrEmpty, textsOrNone, wholeNumber } from '@/util/conversions'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { shapeLeagueSettings } from '../league/settings'
import { getDraftTeamName } from './selectors'
import type { DraftTeams, LiveDraftInfo, LiveDraftTeam, MockDraftLeague } from './types'

// The backend's replies about drafts. The draft server's messages are read in `api/draft`.

const season = (sent: unknown) => String(sent ?? '')
/**
 * Takes one argument only, because `recordAt` reads further ones as keys of a path into the value.
 */
const records = (sent: unknown) => recordAt(sent)

export const DRAFT_INFO = {
  draftAuthToken: always(textOrEmpty),
  draftFormat: always(textOrEmpty),
  draftOrderType: always(textOrEmpty),
  draftServerHost: always(textOrEmpty),
  draftServerWebSocketPort: always(textOrEmpty),
  draftServerWebSocketSSLPort: always(textOrEmpty),
  /** Team ids. */
  nominationOrder: always(textsOrNone),
  playerIds: always(textsOrNone),
  playerPositions: always(textsOrNone),
  positionCategories: always(textsOrNone),
  positionCategoryToStatIds: always(records),
  previousSeason: always(season),
  projectedStatSeason: always(season),
  rosterSlotPositionToPlayerPositions: always(records),
  rosterSlotPositionToPositionCategory: always(records),
  rosterSlotPositionToStatIds: always(records),
  rules: always(textOrEmpty),
  showNumPlayers: always(orElse(wholeNumber, 0)),
  statSeason: always(textOrEmpty),
}

export const DRAFT_TEAM = {
  coManagerUserId: always(textOrEmpty),
  imageUrl: always(textOrEmpty),
  managerUserId: always(textOrEmpty, 'ownerUserId'),
  name: always(textOrEmpty),
}

/**
 * `recordsOf` yields pairs of key and team. The key is dropped here, so `teamId` comes from the
 * team's own field.
 */
export const MOCK_LEAGUE = {
  draftDateTime: always(textOrEmpty),
  draftFormat: always(textOrEmpty),
  maxTeams: always(orElse(wholeNumber, 0)),
  mockLeagueId: always(textOrEmpty),
  numTeams: always(orElse(wholeNumber, 0)),
  rosterSettingsType: always(textOrEmpty),
  scoringSettingsType: always(textOrEmpty),
  teams: always((sent: unknown) =>
    recordsOf(sent).map(([, team]) => ({
      isOpen: Boolean(team.isOpen),
      managerUserId: textOrEmpty(team.managerUserId),
      name: textOrEmpty(team.name),
      teamId: textOrEmpty(team.teamId),
    })),
  ),
}

const toTeam = (teamId: string, sent: ReplyRecord, users: ReplyRecord): LiveDraftTeam => {
  const team = shapeRecord(DRAFT_TEAM, sent)
  // `team.managerUserId` is the reply's `ownerUserId`. It is used if the reply names no manager.
  const managerUserId = textOrEmpty(sent.managerUserId) || team.managerUserId
  // The queue and the results start empty: `changeQueue` and `recordPick` fill them from the draft
  // server's messages. The stored `managerUserId` stays the owner's id; the reply's manager only
  // serves the display name.
  return {
    ...team,
    budgetRemaining: decimal(sent.auctionBudgetRemaining),
    currentOffer: decimal(sent.auctionCurrentBid),
    displayName: getDraftTeamName({ team: { ...team, managerUserId }, users }),
    draftQueuePlayerIds: [],
    draftResultsPickIds: [],
    maxOfferAllowed: decimal(sent.maxBidAllowed),
    teamId,
  }
}

export const reduceDraftInfoResponse = ({
  draftInfoResponse,
  leagueId,
}: {
  readonly draftInfoResponse: unknown
  readonly leagueId: string
}): { readonly draftInfo: LiveDraftInfo; readonly teams: DraftTeams } => {
  const league = recordAt(getCurrentSeasonOrFirstGame(draftInfoResponse), 'leagues', leagueId)
  const users = recordAt(draftInfoResponse, 'users')
  const teams = recordsOf(league.teams).map(([id, team]) => [id, toTeam(id, team, users)] as const)
  // `shapeLeagueSettings` gets the whole reply and finds the league by id. It is skipped if the
  // league has no settings record, and `settings` is then undefined.
  return {
    draftInfo: {
      ...shapeRecord(DRAFT_INFO, recordAt(league, 'draftInfo')),
      settings: isRecord(league.settings)
        ? shapeLeagueSettings({ leagueId, settingsResponse: draftInfoResponse })
        : undefined,
    },
    teams: Object.fromEntries(teams),
  }
}

/** The mock drafts that the user can join; undefined if the reply has no game. */
export const reduceMockDraftLeagues = (reply: unknown): MockDraftLeague[] | undefined => {
  // The list of ids decides which leagues appear and in what order. An id without a record drops
  // out: ids 7 and 9 with a record only for 9 give one league.
  const game = getCurrentSeasonOrFirstGame(reply)
  return (
    game &&
    textsOrNone(game.mockDraftLeagueIds)
      .map((id) => valueAt(game.mockDraftLeagues, id))
      .filter(isRecord)
      .map((league) => shapeRecord(MOCK_LEAGUE, league))
  )
}
