/*
 * Turns the current season into simple pages of text. Each entry of the map is a function rather
 * than a finished page, so scores and standings are worked out anew for every call and follow the
 * games. The helpers for club names and score lines are exported for use elsewhere.
 */
import { COLUMNS } from '../gateway/columns'
import { clubsIn } from '../season/games'
import type { Game, Season } from '../season/types'
import type { SitePage } from './sitePages'

export const clubName = (season: Season, abbreviation: string) => {
  const { location, nickName } = season.club(abbreviation)
  return `${location} ${nickName}`
}

/**
 * The away club comes first in the text, although clubsIn yields the home club first. Any phase
 * besides PREGAME and FINAL counts as live.
 */
export const scoreLine = (season: Season, game: Game) => {
  const { phase, homeScore, awayScore } = season.gameState(game)
  const [home, away] = clubsIn(game).map((code) => clubName(season, code))
  if (phase === 'PREGAME') return `${away} at ${home}`
  return `${away} ${awayScore}, ${home} ${homeScore}${phase === 'FINAL' ? ' · Final' : ' · Live'}`
}

const scores = (season: Season): SitePage => ({
  title: `Week ${season.currentWeek()}`,
  paragraphs: season.gamesOfWeek(season.currentWeek()).map((game) => scoreLine(season, game)),
})

/**
 * Sorts by most wins, then fewest losses, so 10-5-1 comes before 10-6. Ties are written only if
 * there are some. The sort works on the mapped copy and leaves season.clubs in its order.
 */
const standings = (season: Season): SitePage => ({
  title: 'Standings',
  paragraphs: season.clubs
    .map(({ abbreviation }) => ({ abbreviation, ...season.clubRecord(abbreviation) }))
    .sort((one, other) => other.wins - one.wins || one.losses - other.losses)
    .map(
      ({ abbreviation, wins, losses, ties }) =>
        `${clubName(season, abbreviation)} ${wins}-${losses}${ties ? `-${ties}` : ''}`,
    ),
})

const news = (): SitePage => ({
  title: 'News',
  paragraphs: COLUMNS.filter(({ language }) => language === 'en').map(
    ({ title, byline }) => `${title} · ${byline}`,
  ),
})

const videos = (): SitePage => ({
  title: 'Videos',
  paragraphs: ['Watch every touchdown in the app minutes after it’s scored.'],
})

/** Pages of the league's site about the current season. */
export const SEASON_PAGES = new Map(Object.entries({ scores, standings, news, videos }))
