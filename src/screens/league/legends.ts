/*
 * Builds the entries that explain a league's rules and the marks in its standings, each with an
 * icon, a title and a subtitle. `rankChangeWeek` gives the week that `standingsLegends` takes as
 * `changeWeek`; when it is `undefined`, the entry about rank changes is left out. The functions
 * only read what they are given and the translations, so missing settings lead to fewer entries or
 * empty subtitles.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { standingsTiebreaker } from '@/domain/constants'
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings } from '@/domain/league/types'
import { isFirstWeekCompleted } from '@/domain/league/weeks'
import { i18nService } from '@/i18n/i18nService'
import { textIn } from '@/i18n/textIn'

export interface Legend {
  readonly icon: string
  readonly iconLabel: string
  readonly subtitle: string
  readonly title: string
}

interface OfLeague {
  readonly leagueSettings: LeagueSettings | undefined
}

interface RankChanges extends OfLeague {
  readonly hasChanges: boolean
  readonly state: GameState['vuzazad']
}

/**
 * The week whose ranks are compared with the week before, or `undefined` if no rank has changed.
 * Playoffs don't change ranks.
 */
export const rankChangeWeek = ({ hasChanges, leagueSettings, state }: RankChanges) => {
  // Without a known end of the regular season, infinity leaves the current week as it is. With an
  // end in week 14, week 16 becomes 14 and week 7 stays 7.
  const lastRanked = leagueSettings?.regularSeasonEndWeek || Number.POSITIVE_INFINITY
  const week = Math.min(state?.currentWeek ?? 0, lastRanked)
  // Week 1 is excluded because the legend names the week before as well, which would be week 0. A
  // missing state counts as week 0 and is excluded too.
  const isCompared = isFirstWeekCompleted({ leagueSettings, state }) && week > 1 && hasChanges
  return isCompared ? week : undefined
}

/**
 * The title also makes up the icon's label. `standingsLegends` replaces that label with a fixed
 * one, whereas `playoffLegends` keeps it.
 */
const ruleLegend = (title: string, subtitle: string): Legend => ({
  icon: ICON_TYPES.SETTINGS_FILL,
  iconLabel: `${title} icon`,
  subtitle,
  title,
})

/** Explains the playoff settings, in the words of the settings catalogue. */
export const playoffLegends = ({
  catalogue,
  leagueSettings,
}: OfLeague & { readonly catalogue: GameState['settings'] }) =>
  (['playoffs', 'playoffSegmentSize'] as const).flatMap((name) => {
    const { options, title } = catalogue?.[name] ?? {}
    const value = leagueSettings?.[name]
    // The league holds only the key of its choice; the words for it come from the catalogue.
    // Without a catalogue, a value or a matching option, the rule gets no entry at all.
    const choice = value && options?.[value]
    return choice ? [ruleLegend(title ?? '', choice)] : []
  })

const TEXTS = 'leagueStandingsScreen.standingsTable'

const standingsTiebreakerName = (code: string) => {
  // A code that isn't in the table gives an empty subtitle, but the tiebreaker's entry stays in
  // the list.
  const name = standingsTiebreaker[code]
  return name ? i18nService.t(name) : ''
}

/** Such as "BENCH". */
const matchupTiebreaker = (code: string) => (textIn('rosterScreen', code) || code).toUpperCase()

/** Explains the rank changes and the tiebreakers. */
export const standingsLegends = ({
  changeWeek,
  leagueSettings,
}: OfLeague & { readonly changeWeek: number | undefined }): Legend[] => [
  ...(changeWeek
    ? [
        {
          icon: ICON_TYPES.ARROW_UP,
          iconLabel: 'Standings rank change icon',
          subtitle: i18nService.t(`${TEXTS}.comparedWeeks`, {
            first: changeWeek - 1,
            last: changeWeek,
          }),
          title: i18nService.t(`${TEXTS}.standingsRankChange`),
        },
      ]
    : []),
  {
    ...ruleLegend(
      i18nService.t(`${TEXTS}.standingsTieBreaker`),
      standingsTiebreakerName(leagueSettings?.standingsTiebreaker ?? ''),
    ),
    iconLabel: 'Standings tie-breaker icon',
  },
  ...(leagueSettings?.isWeeklyTiesAllowed === false
    ? [
        {
          ...ruleLegend(
            i18nService.t(`${TEXTS}.matchupTieBreaker`),
            matchupTiebreaker(leagueSettings.weeklyTiebreaker ?? ''),
          ),
          iconLabel: 'Matchup tie-breaker icon',
        },
      ]
    : []),
]
