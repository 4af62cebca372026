/*
 * Builds the content of a game's page from the slug in its address. The slug isn't taken apart:
 * the games of the season are searched for one whose own slug is equal, and its score, kickoff,
 * scoring plays and film are then read. A slug that fits no game gives undefined, which leaves the
 * answer to the caller.
 */
import { tellPlays } from '../gateway/football/plays'
import { longestFilm, playbackIdOf } from '../gateway/videos'
import { momentInWords } from '../leagues/drafts/draftTimes'
import type { Game, Season } from '../season/types'
import { clubName, scoreLine } from './seasonPages'
import type { SitePage } from './sitePages'

/** Such as "alpha-beta-at-big-gammas-2031-reg-5". */
const slugOf = (season: Season, { awayAbbreviation, homeAbbreviation, week }: Game) => {
  const [away, home] = [awayAbbreviation, homeAbbreviation].map(
    (code) => season.club(code).nickName,
  )
  // The week keeps two meetings of the same clubs apart.
  return `${away}-at-${home}-${season.year}-reg-${week}`.toLowerCase().replaceAll(' ', '-')
}

/** Page of a game, with its score and how the points were scored. */
export const gamePage = (season: Season, slug: string): SitePage | undefined => {
  const game = season.games.find((one) => slugOf(season, one) === slug)
  if (!game) return undefined
  const { awayAbbreviation, homeAbbreviation, kickoff, network, week } = game
  // Keeps the plays that brought either side points, so an empty list means that there is no score
  // yet.
  const scores = tellPlays(season, game, ({ points }) => points.home + points.away > 0)
  // A game may have no film, and then there is no playback id to look up.
  const film = longestFilm(season, game)
  return {
    title: scoreLine(season, game),
    byline: `Week ${week} · ${momentInWords(kickoff)} · ${network}`,
    paragraphs:
      scores.length > 0
        ? scores.map(
            ({ awayScore, clockTime, description, homeScore, quarter }) =>
              `${quarter} ${clockTime} · ${description} · ${awayAbbreviation} ${awayScore}, ${homeAbbreviation} ${homeScore}`,
          )
        : [
            `${clubName(season, awayAbbreviation)} and ${clubName(season, homeAbbreviation)} haven’t scored yet.`,
          ],
    playbackId: film && playbackIdOf(film),
  }
}
