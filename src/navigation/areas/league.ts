/*
 * Describes the screens of the feed, the matchups and the league itself. Rows name one or more of
 * three navigators, except for two at the end that have none. A reader for team names, defined
 * here, is shared by the screens that can show another team's name.
 */
import { NAVIGATION } from '@/i18n/en/navigation'
import { page } from '@/tracking/trackingData'
import { NAVIGATORS } from '../navigators'
import { count, optional, type Param, text } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * An opponent's roster is listed under both `GAME_CENTER` and `LEAGUE`, so it can sit in either
 * stack.
 */
const { FEED, GAME_CENTER, LEAGUE } = NAVIGATORS

/** `null` hides the screen's header. */
const teamName: Param<string | null> = (sent) => (sent === null ? null : text(sent))

/**
 * `teamName` has three cases where it is optional: left out, a text, or `null`, so do not treat a
 * missing name and `null` as the same. `titledBy` holds the name of a parameter, so in
 * `LEARN_MORE` it must match the key `TITLE` inside `params`, not the row's own `TITLE`.
 * `LEAGUE_INFORMATION` and `LEAGUE_RULES` share a title but are separate screens: only the first
 * takes a `leagueId`.
 */
export const LEAGUE_SCREENS = {
  FEED: { KEY: 'feed', TITLE: NAVIGATION.feed, in: [FEED] },
  FEED_DISCUSSION: {
    KEY: 'feed-discussion',
    TITLE: 'Discussion Post',
    in: [FEED],
    params: { messageId: text },
    restarts: true,
    view: page('feed', 'my feed', 'discussion post'),
  },

  MATCHUP: { KEY: 'matchup', TITLE: NAVIGATION.matchup, in: [GAME_CENTER] },
  MATCHUP_ONLY: {
    KEY: 'matchup-only-view',
    TITLE: 'Matchup',
    in: [GAME_CENTER],
    params: { matchupId: text, teamId: text },
  },
  MATCHUP_RECAP: {
    KEY: 'matchup-recap',
    TITLE: 'Matchup Recap',
    in: [GAME_CENTER],
    params: { teamId: optional(text), teamName: optional(teamName), week: optional(count) },
  },
  SCOREBOARD: { KEY: 'scoreboard', TITLE: 'Scoreboard', in: [GAME_CENTER] },
  TEAM_ROSTER_OPPONENT: {
    KEY: 'team-roster-opponent',
    TITLE: 'Team',
    in: [GAME_CENTER, LEAGUE],
    params: { leagueId: text, teamId: text, teamName: optional(teamName) },
  },

  LEAGUE_STANDINGS: { KEY: 'league-standings', TITLE: 'League Standings', in: [LEAGUE] },
  LEAGUE_INFORMATION: {
    KEY: 'league-information',
    TITLE: 'League Rules',
    in: [LEAGUE],
    params: { leagueId: text },
  },
  LEAGUE_PUBLISH: {
    KEY: 'league-publish',
    TITLE: 'Publish League',
    in: [LEAGUE],
    view: page('league', 'setup', 'publish league'),
  },
  LEAGUE_RULES: {
    KEY: 'league-rules',
    TITLE: 'League Rules',
    in: [LEAGUE],
    view: page('vuzazad', 'league rules', 'landing'),
  },
  LEARN_MORE: {
    KEY: 'learn-more',
    TITLE: 'Learn More',
    in: [LEAGUE],
    params: { TITLE: text },
    titledBy: 'TITLE',
  },
  HALL_OF_FAME: { KEY: 'hall-of-fame', TITLE: NAVIGATION['hall-of-fame'], in: [LEAGUE] },

  // Only links use these names.
  GAME_CENTER: { KEY: 'game-center', TITLE: 'Matchup', in: [] },
  LEAGUE: { KEY: 'league', TITLE: NAVIGATION.league, in: [] },
} as const satisfies ScreenTable
