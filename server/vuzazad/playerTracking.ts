/*
 * Turns a player's recorded statistics into short notes and chart figures. `trackedGames` is the
 * shared base: it pairs the games a player took part in with touches or targets, and both
 * `chancesOf` and `trackingNotesOf` build on its order. A position without an entry in `CHANCES`
 * gets empty results from these two. `researchOf` stands apart and sums `brivioTouches` over the
 * earlier weeks for a player of any position. Notes are held back until a set time has passed,
 * measured against `season.now()`.
 */
import { DAY, HOUR } from '@/util/durations'
import { nameOf } from '../season/people'
import type { Player, Position, Season } from '../season/types'
import type { GameCall } from './call'
import { resource } from './documents'
import { endOf, gamesPlayed, opponentIn } from './playedGames'

interface Chances {
  readonly stat: string
  readonly verb: string
  readonly title: string
}

const TARGETS = { stat: 'targets', verb: 'was targeted', title: 'Where the passes go' }

/** Position → the statistic in the player's tracking notes. */
const CHANCES: Readonly<Partial<Record<Position, Chances>>> = {
  RB: { stat: 'touches', verb: 'touched the ball', title: 'Who gets the ball' },
  WR: TARGETS,
  TE: TARGETS,
}

/** Games with fewer touches or targets are left out. */
const FEWEST_CHANCES = 3
/**
 * Notes appear this long after the end of a game. The same sum is their timestamp, so a note never
 * carries a time that is still to come.
 */
const COUNTING_TIME = 2 * HOUR

const times = (count: number) => (count === 1 ? 'once' : `${count} times`)

/**
 * Keeps the order of `gamesPlayed`, which the callers take to be latest first. A week without the
 * statistic counts as 0 and drops out.
 */
const trackedGames = (season: Season, player: Player, { stat }: Chances) =>
  gamesPlayed(season, player)
    .map((game) => ({ game, count: season.advancedStats(player.id, game.week)[stat] ?? 0 }))
    .filter(({ count }) => count >= FEWEST_CHANCES)

/** For the chart: touches or targets in the tracked games up to `lastWeek`, earliest first. */
export const chancesOf = (season: Season, player: Player | undefined, lastWeek: number) => {
  const chances = player && CHANCES[player.position]
  if (!chances) return []
  return trackedGames(season, player, chances)
    .filter(({ game }) => game.week <= lastWeek)
    .map(({ count }) => count)
    .reverse()
}

/** Notes about the last tracked game, and a chart if there are several to compare. */
export const trackingNotesOf = ({ leagues, origin, season }: GameCall, player: Player) => {
  const chances = CHANCES[player.position]
  const tracked = chances ? trackedGames(season, player, chances) : []
  // A game that ended at 16:00 joins the list at 18:00. Until then the notes are still about the
  // game before it.
  const games = tracked.filter(({ game }) => endOf(season, game) + COUNTING_TIME <= season.now())
  const [last] = games
  if (!chances || !last) return { blurbs: [], charts: [] }

  const { count, game } = last
  const { opponent } = opponentIn(season, player, game)
  const allowed = leagues.clubFigures.ofSeason(opponent.abbreviation)?.positions[player.position]
  const about = {
    week: game.week,
    publishedTimestamp: new Date(endOf(season, game) + COUNTING_TIME).toISOString(),
  }
  const blurb = {
    ...about,
    fanFriendlyTitle: chances.title,
    sentenceOffense: `${nameOf(player)} ${chances.verb} ${times(count)} in week ${game.week}.`,
    sentenceDefense: allowed
      ? `The ${opponent.nickName} allow ${allowed.vuzazadPtsAgainst} points a game to this position.`
      : `It was the first game of the ${opponent.nickName}.`,
  }
  const chart = {
    ...about,
    sentenceOffense: `How often ${nameOf(player)} ${chances.verb} in the last ${games.length} games.`,
    sentenceDefense: `The last bar is week ${game.week}: ${times(count)}.`,
    url: `${origin}/pictures/charts/${player.id}-${game.week}.png`,
  }
  return { blurbs: [blurb], charts: games.length > 1 ? [chart] : [] }
}

/** Research notes, published in the middle of the week. */
export const researchOf = ({ season }: GameCall, player: Player) => {
  const { startsAt, week } = season.week(season.currentWeek())
  const updatedAt = startsAt + 2 * DAY
  // The current week isn't counted: in week 7 the sum covers weeks 1 to 6 at most.
  const games = gamesPlayed(season, player).filter((game) => game.week < week)
  const nearGoal = games
    .map((game) => season.advancedStats(player.id, game.week).brivioTouches ?? 0)
    .reduce((sum, touches) => sum + touches, 0)
  // Nothing is returned in the first two days of the week, nor for a player whose sum is 0.
  if (nearGoal === 0 || updatedAt > season.now()) return []
  const attributes = {
    week,
    title: 'Close to the goal line',
    notes: [
      `${nameOf(player)} has carried the ball inside the 20-yard line ${times(nearGoal)} this season.`,
      `Games played: ${games.length}.`,
    ],
    updatedAt: new Date(updatedAt).toISOString(),
  }
  return [resource('player-research', `${player.id}-${week}`, attributes)]
}
