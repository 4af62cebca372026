/*
 * Describes a game with its clubs, venue and broadcasts, and the records that detail changes to
 * games. The code lists below are spliced into several records as text. `PageToken` comes from the
 * shared model passed as the second argument.
 */
import { defineModel } from '../../defineModel'
import { SEASON_TYPE, shared, WEEK_TYPE } from './shared'

/**
 * Used by `Game`, `AttributesDetails` and `NewGameDetailsGame`, so a new code reaches all three.
 */
const CATEGORY = 'OTHER|MNF|SNF|TNF'
const STATUS = 'ARCHIVED|CANCELLED|FORFEITED|POSTPONED|SCHEDULED'
/**
 * `null` is an entry of the list itself. `NewGameDetailsGameBroadcastInfo` also marks the member
 * optional.
 */
const TERRITORY = 'null|LOCAL|REGIONAL|NATIONAL'

/**
 * A new game's `homeTeam`, `awayTeam` and `venue` name no record, whereas in `Game` they do, so
 * the two shapes can't be read interchangeably.
 */
export const games = defineModel(
  {
    Games: 'games:[Game] pagination:PageToken',
    Game: `id homeTeam:GameHomeTeam awayTeam:GameAwayTeam category=${CATEGORY} date:day time:time
      broadcastInfo:GameBroadcastInfo neutralSite venue:GameVenue season seasonType=${SEASON_TYPE}
      status=${STATUS} week weekType=${WEEK_TYPE} externalIds?:[ExternalId] ticketUrl
      ticketVendors:[TicketVendor]`,
    GameHomeTeam: 'id currentLogo fullName',
    GameAwayTeam: 'id currentLogo fullName',
    GameVenue: 'id name',
    GameBroadcastInfo: `homeNetworkChannels awayNetworkChannels
      internationalWatchOptions:[BroadcastDetailsInternationalWatchOptions] territory=${TERRITORY}`,
    BroadcastDetailsInternationalWatchOptions: 'countryCode broadcasters',
    ExternalId: 'source id',
    TicketVendor: 'vendorName ticketUrl',

    // Details of changes to games.
    AttributesDetails: `category=${CATEGORY} ticketUrl`,
    BroadcastDetails: `homeNetworkChannels awayNetworkChannels
      internationalWatchOptions:[BroadcastDetailsInternationalWatchOptions] territory=${TERRITORY}`,
    NewGameDetails: 'game:NewGameDetailsGame',
    NewGameDetailsGame: `id externalIds:[ExternalId] season seasonType=${SEASON_TYPE} week
      weekType=${WEEK_TYPE} awayTeam broadcastInfo:NewGameDetailsGameBroadcastInfo
      category=${CATEGORY} date:day time:time homeTeam neutralSite status=${STATUS} ticketUrl venue`,
    NewGameDetailsGameBroadcastInfo: `homeNetworkChannels awayNetworkChannels
      internationalWatchOptions:[BroadcastDetailsInternationalWatchOptions] territory?=${TERRITORY}`,
    ScheduleDetails: `date:day time:time neutralSite venue week weekType=${WEEK_TYPE}`,
    TeamDetails: 'homeTeam awayTeam',
  },
  shared,
)
