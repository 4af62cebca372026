/*
 * Describes the records behind both the teams calls and the clubs calls. Each entry lists the
 * fields of one record as text: a name alone is a plain field, a name with codes after an equals
 * sign has a fixed set of values, and a name with a record in brackets holds a list of that
 * record. Answers with many items wrap their list together with a pagination field.
 */
import { defineModel } from '@/api/gateway/defineModel'
import { shared } from '@/api/gateway/football/models/shared'

// The clubs' data has its own list of season types.
const SEASON_TYPE = 'PRE|REG|POST|UNSPECIFIED'

/**
 * PageToken isn't described among these records, so shared has to be passed along. UNSPECIFIED can
 * occur as a season type in games and injury reports, although the request for injuries doesn't
 * list it, so code that switches on the season type needs a branch for it.
 */
export const clubs = defineModel(
  {
    Teams: 'teams:[Team] pagination:PageToken',
    Team: `id bio currentBackground currentCoach currentLogo primaryColor secondaryColor
      yearEstablished fullName qorShopUrl officialWebsiteUrl owners teamType=PRO|TEAM
      socials:[TeamSocials]`,
    TeamSocials: 'platform link',
    TeamMarketCollection: 'data:[TeamMarket] pagination:PageToken',
    TeamMarket: 'teamId countryCodes hmaCodes version',

    ClubDepthChart: 'teamId depthChart:[ClubDepthChartEntry]',
    ClubDepthChartEntry: `personId depthNum depthNumLabel
      platoon=OFFENSE|DEFENSE|SPECIAL_TEAMS|UNSPECIFIED positionLabel positionOrder`,
    ClubGames: 'games:[ClubGame] pagination:PageToken',
    ClubGame: `gameId teamId advertiserId presentedByLabel radioStations season
      seasonType=${SEASON_TYPE} ticketLink tvNetworks week`,
    ClubInjuryResponse: 'injuries:[ClubInjuryReport] pagination:PageToken',
    ClubInjuryReport: `season seasonType=${SEASON_TYPE} week teamId gameId
      injuredPersons:[ClubInjuredPerson]`,
    ClubInjuredPerson: `personId gameStatus=NOT_LISTED|QUESTIONABLE|DOUBTFUL|OUT|UNSPECIFIED
      injuries practiceStatuses practices`,
    ClubRosterResponse: 'roster:[ClubRosterPerson] pagination:PageToken',
    ClubRosterPerson: `teamId personId actionImage bio college headshot height jerseyNumber position
      slug status weight`,
    ClubTransactions: 'transactions:[ClubTransaction] pagination:PageToken',
    ClubTransaction: 'transactionId teamId transactionDateTime transactionDetail',

    // Results of a search in a club's content.
    AutoCompleteResponse: 'results',
    ClosestWordResponse: 'result',
    SearchResponse: `forward keywordResult:SearchResponseKeywordResult contentResults:[Content]
      pagination:PageToken`,
    SearchResponseKeywordResult: 'keyword url teamId metadata',
    Content: `id type teamId title authorId description slug tags createdDate lastModifiedDate
      originalPublishDate lastPublishDate publishState`,
  },
  shared,
)
