import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { TextKey } from '@/i18n/TextKey'
import { draftDayText } from '@/screens/join/draftDay'
import { formattedDate } from '@/util/dates'
import type { Rule } from './RuleSection'
import { hasValue } from './settingRows'

const DRAFT = 'leagueRules.draftItems'

const DRAFT_TYPES: Readonly<Record<string, TextKey>> = {
  auto: `${DRAFT}.draftTypeOptions.auto`,
  live: `${DRAFT}.draftTypeOptions.live`,
  offline: `${DRAFT}.draftTypeOptions.offline`,
}
const DRAFT_FORMATS: Readonly<Record<string, TextKey>> = {
  auction: `${DRAFT}.draftFormatOptions.auction`,
  autodraft: `${DRAFT}.draftFormatOptions.autodraft`,
  autopick: `${DRAFT}.draftFormatOptions.autopick`,
  standard: `${DRAFT}.draftFormatOptions.standard`,
}

const textOf = (texts: Readonly<Record<string, TextKey>>, value: string | null | undefined) => {
  const key = texts[value ?? '']
  return key ? i18nService.t(key) : ''
}

const draftTimeRule = ({ draftDate, draftDateTime }: LeagueSettings): Rule =>
  draftDateTime
    ? {
        isVerbatim: true,
        title: i18nService.t(`${DRAFT}.draftDateAndTime`),
        value: formattedDate(draftDateTime, 'MMM dd, h:mm a z'),
      }
    : {
        title: i18nService.t(`${DRAFT}.draftDate`),
        value: draftDate ? draftDayText(draftDate, 'MMM dd') : '',
      }

/** How a league drafts. Settings without a value are left out. */
export const reduceDraftInfoForDisplay = (settings: LeagueSettings): Rule[] =>
  [
    { title: i18nService.t(`${DRAFT}.draftType`), value: textOf(DRAFT_TYPES, settings.draftType) },
    draftTimeRule(settings),
    {
      title: i18nService.t(`${DRAFT}.draftFormat`),
      value: textOf(DRAFT_FORMATS, settings.draftFormat),
    },
  ].filter(hasValue)
