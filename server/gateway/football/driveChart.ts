/*
 * Builds two replies about a game's plays: a chart of its drives, plays and scores, and a timeline
 * that tells the same records as events. Both rest on `chartOf`, which numbers the plays with
 * `tellPlays`, groups them into drives and hands one `Telling` to the functions that write
 * records. The timeline then flattens the chart into a single list and pages through it by
 * position. Positions stay valid between calls only if earlier events keep their order, because
 * everything is rebuilt from the plays on each call.
 */
import { groupBy } from '@/util/values'
import type { Side } from '../../season/plays'
import type { Game } from '../../season/types'
import { found } from '../found'
import type { FootballCall, FootballReplies } from './call'
import { gamesAsked, progressRecord } from './games'
import { minutesOf, type ToldPlay, tellPlays } from './plays'

/** Converts a game's sides and seconds to the ids and times in the reply. */
interface Telling {
  readonly teamId: (side: Side) => string
  /**
   * `second` counts from the start of the game, like a play's `startsAt` and `endsAt`.
   */
  readonly timeAt: (second: number) => string
}

/**
 * The test on `down` keeps kickoffs and tries out. First and 8 with 8 yards to the goal gives
 * true; first and 10 with 25 to go gives false.
 */
const isGoalToGo = ({ down, yardsToGo, yardsToGoal }: ToldPlay) =>
  down > 0 && yardsToGo >= yardsToGoal

/**
 * Keyed by the points of a single play. Two points mean a conversion here because `scoreOf` picks
 * out safeties before it looks in this table.
 */
const SCORES: Readonly<Record<number, string>> = {
  1: 'PAT',
  2: 'PAT2',
  3: 'FIELD_GOAL',
  6: 'TOUCHDOWN',
}

/**
 * On a play with a down, two points are a safety; otherwise they are a conversion after a
 * touchdown.
 */
const scoreOf = ({ down, points, scorer }: ToldPlay) => {
  // Without a scorer this is 0, which has no entry in `SCORES` and so becomes 'UNSPECIFIED'.
  const gained = scorer ? points[scorer] : 0
  return gained === 2 && down > 0 ? 'SAFETY' : (SCORES[gained] ?? 'UNSPECIFIED')
}

const SPECIAL_TEAMS = ['FIELD_GOAL', 'KICK_OFF', 'PUNT', 'XP_KICK']

const sum = (plays: readonly ToldPlay[], of: (play: ToldPlay) => number) =>
  plays.reduce((total, play) => total + of(play), 0)

/**
 * Adds the lengths of the plays: 30, 40 and 25 seconds make 95, told as 1 minute and 35 seconds.
 */
const possession = (plays: readonly ToldPlay[]) =>
  minutesOf(sum(plays, ({ endsAt, startsAt }) => endsAt - startsAt))

/**
 * Curried so that the inner function fits `plays.map`. It needs the whole list of the game's
 * plays, since it looks both ahead and back from `index`.
 */
const playRecord =
  ({ teamId, timeAt }: Telling) =>
  (play: ToldPlay, index: number, all: readonly ToldPlay[]) => {
    // Undefined for the latest play, whose `nextPlay` fields and end of quarter then fall back to
    // 'UNSPECIFIED' and false.
    const next = all[index + 1]
    // The drive up to and including this play, so the totals below are running ones: after gains
    // of 4, -2 and 7 the third play has a count of 3 and 9 net yards. Drive 0 is falsy, so
    // kickoffs and tries match nothing and get zeros.
    const drive = all.slice(0, index + 1).filter((one) => one.drive && one.drive === play.drive)
    const { down, endsAt, id, scorer, startsAt, type, yardLine, yardsToGo } = play
    return {
      playId: id,
      clockTime: play.clockTime,
      down,
      driveNetYards: sum(drive, ({ yards }) => yards),
      drivePlayCount: drive.length,
      driveSequence: play.drive,
      driveTimeOfPossession: possession(drive),
      nextPlayType: next?.type ?? 'UNSPECIFIED',
      nextPlayIsGoalToGo: next ? isGoalToGo(next) : false,
      prePlayByPlay: down > 0 ? `${down}-${yardsToGo}-${yardLine}` : '',
      playDeleted: false,
      playDescription: play.description,
      playEndTime: timeAt(endsAt),
      playIsEndOfQuarter: next ? next.quarter !== play.quarter : false,
      playIsGoalToGo: isGoalToGo(play),
      playScored: scorer !== undefined,
      playSequenceNumber: id,
      playStartTime: timeAt(startsAt),
      playType: type,
      quarter: play.quarter,
      scoringPlayType: scoreOf(play),
      scoringTeamId: scorer ? teamId(scorer) : null,
      specialTeamsPlayType: SPECIAL_TEAMS.includes(type) ? type : 'UNSPECIFIED',
      yardLine,
      yardsGained: play.yards,
      yardsRemaining: yardsToGo,
      stats: [],
    }
  }

/**
 * Expects the plays of one drive in game order, and at least one of them, as the groups from
 * `chartOf` are.
 */
const driveRecord = ({ teamId, timeAt }: Telling, plays: readonly ToldPlay[]) => {
  // `toReversed` makes a copy, so the drive keeps its order for the sums below.
  const [first, last] = [found(plays), found(plays.toReversed())]
  const yards = sum(plays, (play) => play.yards)
  // True only if the side with the ball scored on the last play. Points for the other side, as in
  // a safety, don't count.
  const isScored = last.scorer === last.side
  // `firstDowns` leaves out the one that opens the drive: downs 1, 2, 1, 2, 1 hold three, of which
  // two were gained.
  return {
    sequence: first.drive,
    teamId: teamId(first.side),
    startedClock: first.clockTime,
    startedDescription: first.description,
    startedPlayId: first.id,
    startedPlaySequenceNumber: first.id,
    startedQuarter: first.quarter,
    startedTime: timeAt(first.startsAt),
    startedYardLine: first.yardLine,
    endedClock: last.clockTime,
    endedDescription: last.description,
    endedPlayId: last.id,
    endedPlaySequenceNumber: last.id,
    endedQuarter: last.quarter,
    endedTime: timeAt(last.endsAt),
    endedWithScore: isScored,
    endedYardLine: last.yardLine,
    firstDowns: plays.filter(({ down }) => down === 1).length - 1,
    inside20: plays.some(({ yardsToGoal }) => yardsToGoal <= 20),
    plays: plays.length,
    timeOfPossession: possession(plays),
    totalEndedWithScore: isScored ? 1 : 0,
    yardsGained: yards,
    yardsGainedByPenalty: 0,
    yardsGainedNet: yards,
  }
}

const TRIES = ['XP_KICK', 'PAT2']

/**
 * A try gets no record of its own; the touchdown before it refers to it. If play 12 is a touchdown
 * and play 13 the kick, the one record has `scoringPlayId` 12 and `patPlayId` 13, and its score is
 * the one before the kick. This needs the unfiltered list, where the try directly follows.
 */
const scoringRecords = ({ teamId }: Telling, plays: readonly ToldPlay[]) =>
  plays.flatMap((play, index) => {
    if (!play.scorer || TRIES.includes(play.type)) return []
    const next = plays[index + 1]
    return {
      awayScore: play.awayScore,
      clockTime: play.clockTime,
      homeScore: play.homeScore,
      patPlayId: next && TRIES.includes(next.type) ? next.id : null,
      playDescription: play.description,
      quarter: play.quarter,
      scoreType: scoreOf(play),
      scoringPlayId: play.id,
      scoringTeamId: teamId(play.scorer),
    }
  })

/** All plays, drives and scores of a game so far. */
const chartOf = ({ season }: FootballCall, game: Game) => {
  const clubs = { home: game.homeAbbreviation, away: game.awayAbbreviation }
  const telling: Telling = {
    teamId: (side) => season.club(clubs[side]).id,
    timeAt: (second) => new Date(season.momentOf(game, second)).toISOString(),
  }
  // No filter is passed, so the ids run from 1 without gaps. `eventsOf` relies on that when it
  // subtracts 1 from an id.
  const plays = tellPlays(season, game)
  // Without this filter, kickoffs and tries would form a drive of their own, number 0.
  const drives = groupBy(
    plays.filter(({ drive }) => drive > 0),
    ({ drive }) => drive,
  )
  return {
    gameId: game.id,
    offset: plays.length,
    drives: [...drives.values()].map((drive) => driveRecord(telling, drive)),
    plays: plays.map(playRecord(telling)),
    scoringSummaries: scoringRecords(telling, plays).map((record, index) => ({
      sequence: index + 1,
      ...record,
    })),
  }
}

const driveChart = (call: FootballCall) => chartOf(call, found(gamesAsked(call)))

/** A game's events in order. New ones are only ever added at the end. */
const eventsOf = (call: FootballCall, game: Game) => {
  const { drives, plays, scoringSummaries } = chartOf(call, game)
  const isOver = call.season.gameState(game).phase === 'FINAL'
  // Also finds the drive that is still going on, because its latest play counts as its end.
  // Callers must therefore ask only about plays that something has followed, or about a finished
  // game.
  const driveEndedBy = (playId: number) =>
    drives
      .filter(({ endedPlayId }) => endedPlayId === playId)
      .map((drive) => ({ type: 'DrivePublished', ...drive }))
  // A drive is told just before the play that follows it: one that ended with play 8 comes right
  // before play 9.
  const told = plays.flatMap((play) => [
    ...driveEndedBy(play.playId - 1),
    { type: 'PlayPublished', ...play },
    ...scoringSummaries
      .filter(({ scoringPlayId }) => scoringPlayId === play.playId)
      .map((score) => ({ type: 'ScoringSummaryPublished', ...score })),
  ])
  // No further play will bring out the last drive, so it's added here. The number of plays is also
  // the last play's id.
  return isOver ? [...told, ...driveEndedBy(plays.length)] : told
}

/** The events after `offset`, where the last reply ended, and the game's current state. */
const timeline = (call: FootballCall) => {
  const { asked, fields } = call
  const game = found(gamesAsked(call))
  const progress = { type: 'GameProgressPublished', ...progressRecord(call, game) }
  const wanted = asked('eventType')
  const isWanted = ({ type }: { readonly type: string }) => !wanted.length || wanted.includes(type)
  // Filtered before paging, so offsets count only the wanted events. They fit a later call only if
  // it asks for the same types.
  const all = eventsOf(call, game).filter(isWanted)
  const offset = fields.integer('offset', 0, [0, Infinity])
  const start = fields.integer('pageToken', offset, [0, Infinity])
  // By default the rest fits on one page. The minimum of 1 keeps the default in range when there
  // are no events yet.
  const limit = fields.integer('limit', Math.max(1, all.length), [1, Infinity])
  // With 25 events and a limit of 10, a start at 10 ends at 20 and gives the token "20"; a start
  // at 20 ends at 25 and gives none.
  const end = Math.min(all.length, start + limit)
  const isLast = end === all.length
  // The progress changes from call to call, so it's kept out of `all` and of the offsets, and
  // joins only the last page.
  const events = [...all.slice(start, end), ...(isLast ? [progress].filter(isWanted) : [])]
  return {
    data: [{ gameId: game.id, offset: end, events }],
    pagination: { limit, ...(!isLast && { token: String(end) }) },
  }
}

export const DRIVE_CHARTS: FootballReplies = {
  '/stats/live/drive-chart/{gameId}': driveChart,
  '/stats/live/game-timeline/{gameId}': timeline,
}
