/*
 * Computes what a player's card shows from the store's state. The function made by
 * `createProfileView` gathers the slices, the selected ids and, in a draft room, the draft's rules
 * and the player's team there, then passes them to `viewOf` through `keptView`. `viewOf` works
 * from these arguments alone: it finds the player, settles which scoring rules apply and derives
 * game, points, statistics and ownership from them. Data it needs from another part of the state
 * must be added to the slices or passed as an argument.
 */
import { getDraftLeagueSettings, getTeamOfPlayer } from '@/domain/draft/selectors'
import type { LiveDraftTeam } from '@/domain/draft/types'
import {
  getCurrentWeek,
  getPreviousSeason,
  hasWeekGamesStarted,
  hidesPlayerRank,
  isSeasonStarted,
} from '@/domain/game/selectors'
import { getLeague } from '@/domain/league/selectors'
import type { LeagueSettings } from '@/domain/league/types'
import {
  getPlayer,
  getPlayerQorTeam,
  getPlayerTeam,
  getPlayerTeamId,
  getPlayerVuzazadTeamAction,
  getWaiverEnd,
} from '@/domain/player/selectors'
import { getPlayerLines } from '@/domain/playerStats/heldLines'
import { getPlayerPoints } from '@/domain/points/points'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getQorGameByTeamId, getQorTeam, isHomeTeam } from '@/domain/qor/selectors'
import type { QorGame, QorState } from '@/domain/qor/types'
import { isPlayerLocked } from '@/domain/roster/lock'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { getFilmRoomVideos } from '@/domain/stats/filmRoom'
import { getStatsTableData } from '@/domain/stats/gameLog'
import { getMatchupStats } from '@/domain/stats/matchupCard'
import { getOpponentRankings } from '@/domain/stats/opponentRankings'
import { isClaimTooLate } from '@/domain/waiver/claimWeek'
import { getClaimedPlayerIds } from '@/domain/waiver/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getDisplayStats } from './displayStats'
import type { ProfiledGame } from './profileTabProps'

interface ProfileCard {
  /** In a draft room, the profile uses the rules and the teams of that draft. */
  readonly draft: boolean
  readonly playerId: string
  /** Whether the profile offers to add, claim, trade or drop the player. */
  readonly shouldHaveTeamAction: boolean
}

/**
 * `viewOf` sees only the slices listed here and in `FIGURES`. A further one must be added before
 * it can be used there, and the type `Slices` follows by itself.
 */
const slicesOf = sliceReader(...FIGURES, 'configState', 'playerVideosState', 'waiverState')

type Slices = ReturnType<typeof slicesOf>

/** Adds the data of both clubs to a game. */
const withClubs = (game: QorGame | null, qorState: QorState): ProfiledGame | undefined => {
  if (!game) return undefined
  // The side's own values are spread last, so they win over the club's general data. A missing
  // side adds nothing, since spreading `null` or `undefined` is allowed.
  const sideOf = (side: QorGame['homeTeam']) => ({
    ...getQorTeam({ qorState, qorTeamId: side?.qorTeamId }),
    ...side,
  })
  return { ...game, awayTeam: sideOf(game.awayTeam), homeTeam: sideOf(game.homeTeam) }
}

/**
 * The last two arguments are undefined outside a draft room. `draft` still has to be checked for
 * the team, because an undefined `draftTeam` in a draft room means that nobody was found, not that
 * the league's owner should be shown.
 */
const viewOf = (
  { draft, playerId, shouldHaveTeamAction }: ProfileCard,
  { leagueId, season, teamId, week }: SelectedId,
  { configState, gameState, leagueState, playerState, playerStatsState, ...slices }: Slices,
  draftSettings: LeagueSettings | undefined,
  draftTeam: LiveDraftTeam | undefined,
) => {
  const { playerVideosState, qorState, waiverState } = slices
  const player = getPlayer({ playerId, playerState })
  if (!player) return undefined

  const { position, qorGames, qorTeamId } = player
  const league = getLeague({ leagueId, leagueState })
  // The draft's rules come first, and the selected league's are used if there are none. The choice
  // affects the points and also the lock and the claim deadline.
  const leagueSettings = draftSettings ?? league?.settings
  const gameConfig = gameState.vuzazadConfig
  // Stays `null` until both the game's configuration and the league's settings are there. The
  // points are then undefined, and the game logs and matchup statistics receive the `null`.
  const scoringConfig =
    gameConfig && leagueSettings ? getScoringConfig({ gameConfig, leagueSettings }) : null
  const waiverEndDate = getWaiverEnd({ leagueId, player })
  // `undefined` means that the owner isn't known, for example before the player's details have
  // loaded. `isOwnerKnown` relies on this, so don't turn it into another empty value.
  const ownerId = getPlayerTeamId({ leagueId, player, week })
  const previousSeason = getPreviousSeason(gameState)
  const seasonStarted = isSeasonStarted(gameState)

  // Two forms of the game are kept: `game` as stored, for finding the home team and the points,
  // and `qorGame` with the clubs' data, for the card and the opponent's statistics.
  const game = getQorGameByTeamId({ qorState, qorTeamId, season, week })
  const qorGame = withClubs(game, qorState)
  // A player of the home team faces the away team, and otherwise the home team is the opponent.
  // Without a game both are undefined, and so are the opponent's statistics.
  const opponent = isHomeTeam({ qorGame: game, qorTeamId }) ? qorGame?.awayTeam : qorGame?.homeTeam

  // The state is keyed by season, week and player, and this leaves the lines of one player by
  // season and week. Figures stored under 2025, 5 and 12 are read below as `stats[2025][5]` for
  // player 12.
  const stats = getPlayerLines(playerStatsState.stats, playerId)
  const advancedStats = getPlayerLines(playerStatsState.advancedStats, playerId)
  // The current season comes first, and a missing one is left out. This list carries the order,
  // because an object such as `gameLogs` lists keys that look like years in ascending order.
  const gameLogSeasons = [season, previousSeason].filter((held): held is string => Boolean(held))
  const gameLogOf = (logged: string) =>
    getStatsTableData({
      advancedStats,
      configState,
      position,
      qorGames,
      scoringConfig,
      season: logged,
      stats,
    })

  // Without a team action, the lock and the claim deadline aren't computed at all. In a draft
  // room, waivers and ownership are reported as false because they describe the selected league,
  // but `leagueId`, `isClaimed` and the week still come from that league.
  return {
    action: shouldHaveTeamAction
      ? getPlayerVuzazadTeamAction({
          isClaimTooLate: isClaimTooLate({ leagueSettings, qorState, season, waiverEndDate, week }),
          isLocked: isPlayerLocked({
            gameState,
            leagueSettings,
            playerId,
            playerState,
            qorState,
            season,
            week,
          }),
          league,
          leagueId,
          leagueSettings,
          player,
          teamId,
          week,
        })
      : 'NONE',
    displayStats: getDisplayStats({
      currentSeason: season,
      currentWeek: week,
      player,
      previousSeason,
      seasonStarted,
    }),
    filmRoomVideos: getFilmRoomVideos({ player, playerVideosState, season }),
    gameLogs: Object.fromEntries(gameLogSeasons.map((logged) => [logged, gameLogOf(logged)])),
    gameLogSeasons,
    isClaimed: getClaimedPlayerIds({ leagueId, teamId, waiverState }).includes(playerId),
    isOnWaivers: !draft && Boolean(waiverEndDate),
    isOwnerKnown: !draft && ownerId !== undefined,
    isWatched: playerState.watchlist?.includes(playerId) ?? false,
    leagueId,
    matchupRanks: getOpponentRankings({
      advancedOpponentStats: opponent?.stats,
      playerAdvancedStats: player.advanced,
      position,
      season,
      week,
    }),
    matchupStats: getMatchupStats({
      position,
      scoringConfig,
      weekAdvancedStats: advancedStats[season]?.[week],
      weekStats: stats[season]?.[week],
    }),
    player,
    points: scoringConfig
      ? getPlayerPoints({
          playerId,
          playerQorGame: game,
          playerStatsState,
          scoringConfig,
          season,
          week,
        })
      : undefined,
    qorGame,
    qorTeam: getPlayerQorTeam({ player, qorState }),
    showPlayerRank: !hidesPlayerRank(gameState),
    showPreseasonOutlook:
      seasonStarted && getCurrentWeek(gameState) === 1 && !hasWeekGamesStarted({ gameState }),
    team: draft
      ? draftTeam && { id: draftTeam.teamId, name: draftTeam.name }
      : getPlayerTeam({ league, playerTeamId: ownerId }),
    week,
  }
}

export type ProfileView = NonNullable<ReturnType<typeof viewOf>>

/** Creates the function that computes what a card shows: `undefined` until the player is known. */
export const createProfileView = () => {
  // Made once for each created function, so cards that create their own don't share one.
  const update = keptView(viewOf)
  return (state: RootState, card: ProfileCard) => {
    const slices = slicesOf(state)
    const selected = getSelectedId(state)
    // Other cards don't read the draft here, and their fixed `undefined` arguments make `viewOf`
    // use the league's rules.
    if (!card.draft) return update(card, selected, slices, undefined, undefined)
    const team = getTeamOfPlayer({ draftState: state.draftState, playerId: card.playerId })
    return update(card, selected, slices, getDraftLeagueSettings(state), team)
  }
}
