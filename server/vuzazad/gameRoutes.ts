/*
 * Answers requests about the game that concern no particular league, from the state of the season
 * to tables of slots, statistics and logos. The state is worked out from the season at each
 * request, while the tables are reshaped from shared constants and mostly keyed by id. Every
 * handler returns just the game's part of the reply, and `forEveryone` puts it into the season's
 * envelope.
 */
import { ROSTER_SLOTS } from '../leagues/rosters/slots'
import { LAST_WEEK_TO_START } from '../leagues/settings/rules/options'
import { settingOptions } from '../leagues/settings/settingOptions'
import { STATS } from '../leagues/stats'
import { CLUBS } from '../season/clubs'
import type { Season } from '../season/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { notificationCatalogue } from './notifications'

/** Current week and state of the season. */
const stateOf = (season: Season) => {
  // One reading of the clock serves both the kickoffs and `serverTime`, so within a reply the next
  // game starts later than the server's time.
  const now = season.now()
  const week = season.week(season.currentWeek())
  // Only kickoffs still to come. After the season's last one the list is empty, and `Math.min` of
  // nothing would be Infinity, so the reply has null instead.
  const kickoffs = season.games.map(({ kickoff }) => kickoff).filter((kickoff) => kickoff > now)
  // Registration and the live draft lobby stay open through `LAST_WEEK_TO_START` and close
  // together in the week after it. Mock drafts have no such limit.
  return {
    week: String(week.week),
    isSeasonStarted: season.week(1).hasStarted,
    isLiveGames: week.isLive,
    isWeekGamesStarted: week.hasStarted,
    isWeekGamesCompleted: week.isCompleted,
    isRegistrationOpen: week.week <= LAST_WEEK_TO_START,
    isLiveDraftLobbyOpen: week.week <= LAST_WEEK_TO_START,
    isMockDraftLobbyOpen: true,
    isOnTheFieldEnabled: true,
    isMoreGamesPromoEnabled: false,
    isPlayoffChallengePromoEnabled: false,
    isSeasonProjectedStatsAvailable: true,
    isWeekProjectedStatsAvailable: true,
    nextGameStartTime: kickoffs.length > 0 ? Math.min(...kickoffs) : null,
    serverTime: now,
  }
}

const SITE_MESSAGES = {
  androidHome: '',
  iOSHome: '',
  leagueHome: '',
  teamMatchup: '',
  feedbackModal: '',
}

/** The app deletes its site messages if a reply has a `state` without them. */
export const seasonNow = (season: Season) => ({
  state: stateOf(season),
  siteMessages: SITE_MESSAGES,
})

/**
 * Pairs of code and name. The code becomes both the key of an entry and its `positionCategory`,
 * and the array's order is the order of the entries.
 */
const POSITION_CATEGORIES = [
  ['O', 'Offense'],
  ['K', 'Kickers'],
  ['DT', 'Team Defense'],
  ['DP', 'Defensive Players'],
] as const

/**
 * The plural is made by adding an "s", but only for slots with a category: "Kicker" would become
 * "Kickers". A slot without one keeps its name unchanged.
 */
const rosterSlots = () => ({
  rosterSlots: Object.fromEntries(
    ROSTER_SLOTS.map(({ id, abbreviation, name, category, positions }) => [
      id,
      {
        rosterSlotId: id,
        abbr: abbreviation,
        name,
        pluralDisplayName: category ? `${name}s` : name,
        positionCategory: category,
        playerPositions: positions,
      },
    ]),
  ),
  positionCategories: Object.fromEntries(
    POSITION_CATEGORIES.map(([positionCategory, name]) => [
      positionCategory,
      { positionCategory, name },
    ]),
  ),
})

/**
 * `isBonus` depends on the wording of the name: it is true exactly if the name ends in "Bonus", so
 * renaming an entry of `STATS` can change the flag.
 */
const stats = () => ({
  stats: Object.fromEntries(
    STATS.map(({ id, name, abbreviation, groupName, category, scoringType }) => [
      id,
      {
        id,
        name,
        abbr: abbreviation,
        shortName: abbreviation,
        groupName,
        positionCategory: category,
        scoringType,
        isBonus: name.endsWith('Bonus'),
      },
    ]),
  ),
})

/** All clubs' logos, by conference. A team can choose any of them. */
const teamLogos = (origin: string) =>
  ['Atlantic', 'Pacific'].map((conference) => {
    // A club's abbreviation is both the id of its logo and the name of the picture file, so the
    // two have to change together.
    const logos = CLUBS.filter((club) => club.conference === conference).map(
      ({ abbreviation: logoId }) => ({
        logoId,
        logoImageUrl: `${origin}/pictures/logos/${logoId}.png`,
      }),
    )
    // The first club's logo also represents the conference. Without clubs there would be no
    // picture, hence the `?.`.
    return {
      categoryName: `${conference} Conference`,
      categoryImageUrl: logos[0]?.logoImageUrl,
      logos,
    }
  })

/** Replies without a user's data, so they need no token. */
const forEveryone =
  (gameOf: (call: GameCall) => object) =>
  (call: GameCall): object =>
    envelope(call.season, gameOf(call))

/**
 * Handlers take what they need from the call, such as the season, language or origin; the slots
 * and statistics ignore it.
 */
export const GAME_ROUTES: readonly GameRoute[] = [
  ['GET', '/game/state', forEveryone(({ season }) => seasonNow(season))],
  ['GET', '/game/rosterslots', forEveryone(rosterSlots)],
  ['GET', '/game/stats', forEveryone(stats)],
  ['GET', '/game/settings', forEveryone(({ season }) => ({ settings: settingOptions(season) }))],
  [
    'GET',
    '/game/notifications',
    forEveryone(({ language }) => ({ notifications: notificationCatalogue(language) })),
  ],
  ['GET', '/game/teamlogos', forEveryone(({ origin }) => ({ teamLogos: teamLogos(origin) }))],
]
