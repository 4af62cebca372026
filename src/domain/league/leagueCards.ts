/*
 * Builds the data shown on a user's league cards from the held league, matchup and season state.
 * The leagues to show are picked first, with last season's added while registration is open, and
 * then each league and team pair is turned into one card. Most of the decisions concern the
 * footer, where the first matching condition wins: reactivation, final place, draft preparation, a
 * running draft, then the default. Cards for teams awaiting an automatic draft come straight from
 * the user's autopicks and skip that path. Nothing here writes to the state it is given.
 */
import { formattedDate } from '@/util/dates'
import { ordinal } from '@/util/numbers'
import { draft, leagueView } from '../constants'
import {
  getCurrentSeason,
  getCurrentWeek,
  isRegistrationClosed,
  isRegistrationOpen,
  type SeasonState,
} from '../game/selectors'
import { getPlayoffStatusForTeam } from '../matchup/playoffStatus'
import type { MatchupState } from '../matchup/types'
import { getLeagueTeamImageUrl } from './names'
import {
  removeAutoActivatPreviousLeagues,
  removeNonPostdraftPreviousLeagues,
  removeQorManagedPreviousLeagues,
} from './previousLeagues'
import {
  isLeagueCommissioner,
  isLeagueDrafting,
  isLeagueFull,
  isLeagueManager,
  isLeaguePreDraft,
} from './roles'
import {
  getAutopicksByUserId,
  getLeagueTeamsByUserId,
  type HeldLeagues,
  type LeagueTeam,
} from './selectors'
import { getTeamRank } from './teamRank'
import type { VuzazadLeague } from './types'
import { isOffseason } from './weeks'

/** Shown on a league's card below the names. */
export type LeagueCardFooter =
  | { readonly kind: 'leagueAndMatchup' | 'enterDraft' | 'draftSettings' | 'inviteFriends' }
  | { readonly kind: 'activate' | 'remindToActivate'; readonly gameId: string }
  | { readonly kind: 'note'; readonly text: string }
  | { readonly kind: 'trophy'; readonly icon: 'first' | 'second' | 'third'; readonly text: string }

export interface LeagueCardData {
  readonly leagueId: string
  readonly leagueName: string
  readonly logoImageUrl: string
  readonly teamName: string
  readonly teamImageUrl: string
  readonly footer: LeagueCardFooter
  /** Status of the user's team in the playoffs, such as "Consolation". */
  readonly tag: string | null
  /** Rank in the standings, or the final place when the season is over; 0 for none. */
  readonly rank: number
  /**
   * Read from the league's own settings and not from the game state, so cards in one list can
   * differ.
   */
  readonly isSeasonOver: boolean
  /** Whether this is a league of last season that can be reactivated. */
  readonly isLastSeason: boolean
  /** Tab that a tap on the card opens; null for a league of last season. */
  readonly opens: 'league' | 'team' | null
}

/**
 * The two `can` flags apply to the whole list; each league must still meet its own conditions
 * before its card changes.
 */
interface Options {
  readonly gameState: SeasonState
  readonly leagueState: HeldLeagues
  readonly matchupState: Pick<MatchupState, 'teamMatchups'>
  readonly userId: string
  readonly canEnterDraft: boolean
  readonly canReactivate: boolean
}

/**
 * Expects a place of 1 or more; the caller filters out a missing or zero place. Place 2 gives the
 * second trophy with "2nd PLACE", while 5 gives a note with "5th place".
 */
const finish = (place: number): LeagueCardFooter => {
  const nth = `${place}${ordinal(place)}`
  if (place === 1) return { kind: 'trophy', icon: 'first', text: 'LEAGUE CHAMPION' }
  if (place <= 3) {
    return { kind: 'trophy', icon: place === 2 ? 'second' : 'third', text: `${nth} PLACE` }
  }
  return { kind: 'note', text: `You finished in ${nth} place. Next year is your year!` }
}

/** Kind and time of the draft. Offline drafts have no time. */
export const getLeagueDraft = ({ draftDateTime, draftType }: VuzazadLeague) => {
  if (draftType === draft.offline) return { name: 'Offline Draft', time: '' }
  return {
    name: draftType === draft.live ? 'Live Draft' : 'Auto Draft',
    time: formattedDate(draftDateTime, 'MMM dd, h:mm a z'),
  }
}

/**
 * An offline draft shows its name alone, because its empty time would otherwise read as "Date
 * TBD". For the other types an empty time does mean that, as in "Live Draft: Date TBD".
 */
const draftDate = (league: VuzazadLeague): LeagueCardFooter => {
  const { name, time } = getLeagueDraft(league)
  const isOffline = league.draftType === draft.offline
  return { kind: 'note', text: isOffline ? name : `${name}: ${time || 'Date TBD'}` }
}

/**
 * The order matters for managers: filling the league comes before the settings of an offline
 * draft. Everyone else, and the manager of a full league with another draft type, sees the draft
 * date.
 */
const beforeDraft = (league: VuzazadLeague, isManager: boolean): LeagueCardFooter => {
  if (isManager && !isLeagueFull({ league })) return { kind: 'inviteFriends' }
  if (isManager && league.draftType === draft.offline) return { kind: 'draftSettings' }
  return draftDate(league)
}

/** While registration is open, last season's leagues that can be reactivated are listed too. */
const getShownLeagues = ({ gameState, leagueState, userId }: Options) => {
  if (!isRegistrationOpen(gameState)) return getLeagueTeamsByUserId({ leagueState, userId })
  const previousLeagues = removeAutoActivatPreviousLeagues(
    removeQorManagedPreviousLeagues(removeNonPostdraftPreviousLeagues(leagueState.previousLeagues)),
  )
  // Current leagues are spread last, so they win if an id is in both sets. The merge goes into a
  // copy, which lets the same selector serve both cases.
  const leagues = { ...previousLeagues, ...leagueState.leagues }
  return getLeagueTeamsByUserId({ leagueState: { ...leagueState, leagues }, userId })
}

const getCard = (options: Options, { league, team }: LeagueTeam): LeagueCardData => {
  const { canEnterDraft, canReactivate, gameState, userId } = options
  const week = getCurrentWeek(gameState)
  const season = getCurrentSeason(gameState)
  // Undefined when the team has no stats for the current season, hence the optional access to
  // `place` below.
  const standing = team.stats.season[season]
  const isSeasonOver = isOffseason({ leagueSettings: league.settings })
  const isManager = isLeagueManager({ league, userId })
  const isPreDraft = isLeaguePreDraft({ league })
  // With a current season of '2025', a '2024' league qualifies if it is neither public nor
  // pre-activated, registration is open and the caller allows reactivation.
  const isLastSeason =
    canReactivate &&
    isRegistrationOpen(gameState) &&
    league.season !== season &&
    league.leagueType !== leagueView.public &&
    !league.isPreActivate

  const getFooter = (): LeagueCardFooter => {
    // Must come before the season-over check, or a finished league of last season could show its
    // final place instead of the reactivation prompt.
    if (isLastSeason) {
      const kind = isLeagueCommissioner({ league, userId }) ? 'activate' : 'remindToActivate'
      return { kind, gameId: league.gameId ?? '' }
    }
    // Without a recorded place, a finished season falls through to the draft checks and the
    // default.
    if (isSeasonOver && standing?.place) return finish(standing.place)
    if (isPreDraft) return beforeDraft(league, isManager)
    if (canEnterDraft && isLeagueDrafting({ league })) return { kind: 'enterDraft' }
    return { kind: 'leagueAndMatchup' }
  }

  // Tag and rank are worked out for the current season, so a league of last season gets neither.
  // Before the draft, a manager's card opens the league tab; other cards of current leagues open
  // the team tab.
  return {
    leagueId: league.id,
    leagueName: league.name ?? '',
    logoImageUrl: league.logoImageUrl ?? '',
    teamName: team.name ?? '',
    teamImageUrl: getLeagueTeamImageUrl(team),
    footer: getFooter(),
    tag: isLastSeason
      ? null
      : getPlayoffStatusForTeam({ ...options, leagueId: league.id, season, teamId: team.id, week }),
    rank: isLastSeason ? 0 : getTeamRank(league, standing),
    isSeasonOver,
    isLastSeason,
    opens: isLastSeason ? null : isManager && isPreDraft ? 'league' : 'team',
  }
}

/** One card for each of the user's leagues, in the user's order. */
export const getLeagueCards = (options: Options): LeagueCardData[] =>
  getShownLeagues(options).map((leagueTeam) => getCard(options, leagueTeam))

/**
 * One card for each of the user's teams that are waiting for an automatic draft. These drafts end
 * with registration.
 */
export const getAutopickCards = ({
  gameState,
  ...ofUser
}: Pick<Options, 'gameState' | 'leagueState' | 'userId'>) =>
  isRegistrationClosed(gameState)
    ? []
    : getAutopicksByUserId(ofUser).map(({ id, isReadyToDraft, name }) => ({
        autopickId: id,
        leagueName: 'Awaiting Draft',
        teamName: name ?? '',
        isReadyToDraft,
      }))
