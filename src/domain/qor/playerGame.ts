/*
 * Prepares what the app shows of a player's game: a line with both clubs, scores and outcome, and
 * the figures of the opposing club against his position. A side of a game carries its opponent's
 * abbreviation rather than its own, so both functions have to read names crosswise. The first
 * tells home from away by the player's club abbreviation, the second by club id.
 */
import type { VuzazadPlayer } from '@/domain/player/types'
import { figureOf } from '@/domain/stats/figureOf'
import { i18nService } from '@/i18n/i18nService'
import { orElse, wholeNumber } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { isActiveGame, isGameOver } from './gameClock'
import { getQorTeam } from './selectors'
import type { QorGame, QorState } from './types'

type Player = Pick<VuzazadPlayer, 'position' | 'qorTeamAbbr' | 'qorTeamId'>
type Side = QorGame['homeTeam']

/** The opponent's abbreviation. For away games the backend puts "@" before it. */
const getOpponentAbbr = (side: Side) => side?.opponentAbbr?.replace('@', '') ?? ''

/**
 * Scores can arrive as text. As numbers, "17" and 17 compare as equal, which the check for a tie
 * needs.
 */
const toScore = orElse(wholeNumber, 0)

/**
 * The club's own abbreviation is found in the other side's `opponentAbbr`, so callers must pass
 * both sides in the right order.
 */
const showSide = (side: Side, opponent: Side) => ({
  qorTeamId: side?.qorTeamId ?? '',
  teamAbbr: getOpponentAbbr(opponent),
  score: toScore(side?.score),
})

const OUTCOME_TEXTS = { win: 'rosterScreen.winsShort', loss: 'rosterScreen.lossesShort' } as const

interface PlayerGame {
  readonly qorGame: QorGame | null | undefined
  readonly player: Pick<Player, 'qorTeamAbbr'> | null | undefined
  /** Default: the letters of the app's language. */
  readonly outcomeLetters?: Readonly<Record<keyof typeof OUTCOME_TEXTS, string>>
}

/** What a player's row shows of their game, such as "XYZ 24 vs ABC 17" and "(W)". */
export const getDisplayPlayerQorGame = ({ outcomeLetters, player, qorGame }: PlayerGame) => {
  if (!qorGame) return null
  const homeTeam = showSide(qorGame.homeTeam, qorGame.awayTeam)
  const awayTeam = showSide(qorGame.awayTeam, qorGame.homeTeam)
  // Without a player this is false, and the text takes the away form, "ABC @ XYZ".
  const isAtHome = player?.qorTeamAbbr === homeTeam.teamAbbr
  const isOver = isGameOver(qorGame)

  // Scores appear only once the game is active or over, and a club without a known abbreviation
  // gets no stray number.
  const writeSide = ({ score, teamAbbr }: typeof homeTeam) =>
    teamAbbr && (isOver || isActiveGame(qorGame)) ? `${teamAbbr} ${score}` : teamAbbr

  const writeOutcome = () => {
    if (!isOver || !player?.qorTeamAbbr) return ''
    if (homeTeam.score === awayTeam.score) return '(T)'
    // `>` binds tighter than `===`: at 24 to 17 for the home club, a home player has true ===
    // true, a win, and an away player false === true, a loss. Ties must be handled before this, or
    // an away player would win them.
    const outcome = isAtHome === homeTeam.score > awayTeam.score ? 'win' : 'loss'
    return `(${outcomeLetters?.[outcome] ?? i18nService.t(OUTCOME_TEXTS[outcome])})`
  }

  return {
    homeTeam,
    awayTeam,
    gameClock: qorGame.gameClock ?? '',
    gameDateAndTime: qorGame.gameDateAndTime ?? '',
    gameStatus: qorGame.gameStatus ?? '',
    gameType: qorGame.gameType ?? null,
    gameScoreText: isAtHome
      ? `${writeSide(homeTeam)} vs ${writeSide(awayTeam)}`
      : `${writeSide(awayTeam)} @ ${writeSide(homeTeam)}`,
    winOrLossText: writeOutcome(),
  }
}

export type DisplayQorGame = NonNullable<ReturnType<typeof getDisplayPlayerQorGame>>

/**
 * Null, unlike the 0 used for scores, lets a missing figure be told from a real one.
 */
const figureOrNull = orElse(wholeNumber, null)

interface Opponent {
  readonly id: { readonly season: number | string | null | undefined }
  readonly player: Player | null | undefined
  readonly qorState: Pick<QorState, 'qorTeams'>
  readonly qorGame: QorGame | null | undefined
  /** If given, the opponent's figures in that week are added. */
  readonly week?: number | null | undefined
}

/** The player's opponent in a game, and the points it allows players of the same position. */
export const getPlayerOpponentDetail = ({ id, player, qorGame, qorState, week }: Opponent) => {
  const { awayTeam, homeTeam } = qorGame ?? {}
  // Both ids must be known; otherwise a missing id would differ from the other and make the player
  // look away. In doubt he counts as at home.
  const isAway =
    Boolean(player?.qorTeamId && homeTeam?.qorTeamId) && player?.qorTeamId !== homeTeam?.qorTeamId
  const [own, opponent] = isAway ? [awayTeam, homeTeam] : [homeTeam, awayTeam]
  const figures = getQorTeam({ qorState, qorTeamId: opponent?.qorTeamId })?.stats
  // The path is, for example, `season`, `2031`, `positions`, `QB`; a week's path has the week
  // number after the season.
  const against = (...period: readonly string[]) =>
    recordAt(figures, ...period, 'positions', player?.position ?? '')
  const ofSeason = against('season', `${id.season}`)
  // Week 0 counts as no week, just like null.
  const ofWeek = week ? against('week', `${id.season}`, `${week}`) : undefined
  // `own` is right for the abbreviation, since a side names its opponent. Spreading an undefined
  // `ofWeek` adds nothing, so the week's fields exist only if a week was given.
  return {
    isAway,
    teamAbbr: player ? getOpponentAbbr(own) : '',
    qorGameId: qorGame?.qorGameId ?? null,
    vuzazadPointsAllowed: figureOrNull(ofSeason.vuzazadPtsAgainst),
    rankAgainstPosition: figureOrNull(ofSeason.vuzazadRankAgainst),
    ...(ofWeek && {
      weekVuzazadPointsAllowed: figureOf(ofWeek, 'vuzazadPtsAgainst'),
      weekRankAgainstPosition: figureOf(ofWeek, 'vuzazadRankAgainst'),
    }),
  }
}

export type PlayerOpponentDetail = ReturnType<typeof getPlayerOpponentDetail>
