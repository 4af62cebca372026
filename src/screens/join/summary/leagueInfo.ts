/*
 * Turns a league and its users into the rows of the summary's first section. Small helpers each
 * build one row, or a list that is empty when the row doesn't apply, and the exported function
 * joins them in display order. It also accepts an undefined league.
 */
import { draft, draftFormat } from '@/domain/constants'
import { getUser } from '@/domain/league/selectors'
import type { LeagueSettings, LeagueUsers, VuzazadLeague } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { localDate } from '@/i18n/localDate'
import type { TextKey } from '@/i18n/TextKey'
import { textIn } from '@/i18n/textIn'
import type { Rule } from '@/screens/league/information/RuleSection'
import type { Sent } from '@/util/conversions'

type Settings = Partial<LeagueSettings>

const DRAFT = 'leagueRules.draftItems'

/**
 * A missing value becomes an empty text, so the row keeps its title.
 */
const rule = (title: TextKey, value: Sent<string>): Rule => ({
  title: i18nService.t(title),
  value: value ?? '',
})

/**
 * Marks text to be shown as it stands: names that people chose and the date that is already
 * formatted.
 */
const verbatim = (title: TextKey, value: Sent<string>): Rule => ({
  ...rule(title, value),
  isVerbatim: true,
})

/**
 * The row is left out when no time is set, and for offline drafts even if one is.
 */
const draftTimeRules = ({ draftDateTime, draftType }: Settings) =>
  draftDateTime && draftType !== draft.offline
    ? [verbatim(`${DRAFT}.draftDateAndTime`, localDate(draftDateTime, 'MMM dd, h:mm a z'))]
    : []

/**
 * Needs both values, otherwise the text is empty. A value without a text of its own appears raw:
 * if the type reads "Live" and the format `snake` has no text, the result is "Live snake".
 */
const draftFormatText = ({ draftFormat, draftType }: Settings) =>
  draftFormat && draftType
    ? [
        textIn(`${DRAFT}.draftTypeOptions`, draftType) || draftType,
        textIn(`${DRAFT}.draftFormatOptions`, draftFormat) || draftFormat,
      ].join(' ')
    : ''

/** Only in a live draft in which the teams take turns, each pick has a time limit. */
const pickTimeRules = ({ draftPickTime, draftType = draft.live, ...settings }: Settings) =>
  draftType === draft.live && settings.draftFormat !== draftFormat.salaryCap
    ? [
        rule(
          `${DRAFT}.timePerPick`,
          draftPickTime ? i18nService.t(`${DRAFT}.secondsPerPick`, { count: draftPickTime }) : '',
        ),
      ]
    : []

interface Sources {
  readonly league: VuzazadLeague | undefined
  readonly users: LeagueUsers | undefined
}

/** The league's name, type, commissioner and draft. */
export const reduceLeagueInfoForDisplay = ({ league, users }: Sources): Rule[] => {
  // With no league, the empty settings still give five rows: the draft time drops out, while the
  // time per pick stays with an empty value because the draft type defaults to live.
  const settings: Settings = league?.settings ?? {}
  return [
    verbatim(`${DRAFT}.leagueName`, league?.name),
    rule(`${DRAFT}.leagueType`, settings.leagueType),
    verbatim(`${DRAFT}.commissioner`, getUser({ userId: league?.managerUserId, users })?.name),
    ...draftTimeRules(settings),
    rule(`${DRAFT}.draftFormat`, draftFormatText(settings)),
    ...pickTimeRules(settings),
  ]
}
