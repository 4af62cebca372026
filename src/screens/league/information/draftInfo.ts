/*
 * Turns the draft settings into at most three rows, in the order type, date and format. Titles and
 * option texts come from the translations, and one filter at the end drops the rows without a
 * value.
 */
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { localDate } from '@/i18n/localDate'
import { textIn } from '@/i18n/textIn'
import { draftDayText } from '@/screens/join/draftDay'
import type { Rule } from './RuleSection'
import { hasValue } from './settingRows'

const DRAFT = 'leagueRules.draftItems'

/**
 * An exact time wins over the day and changes the title too. It is verbatim so that a text such as
 * "Sep 06, 6:00 PM" isn't capitalized again. With neither setting the value is empty, and the
 * filter below removes the row.
 */
const draftTimeRule = ({ draftDate, draftDateTime }: LeagueSettings): Rule =>
  draftDateTime
    ? {
        isVerbatim: true,
        title: i18nService.t(`${DRAFT}.draftDateAndTime`),
        value: localDate(draftDateTime, 'MMM dd, h:mm a z'),
      }
    : {
        title: i18nService.t(`${DRAFT}.draftDate`),
        value: draftDate ? draftDayText(draftDate, 'MMM dd') : '',
      }

/** How a league drafts. Settings without a value are left out. */
export const reduceDraftInfoForDisplay = (settings: LeagueSettings): Rule[] =>
  [
    {
      title: i18nService.t(`${DRAFT}.draftType`),
      value: textIn(`${DRAFT}.draftTypeOptions`, settings.draftType),
    },
    draftTimeRule(settings),
    {
      title: i18nService.t(`${DRAFT}.draftFormat`),
      value: textIn(`${DRAFT}.draftFormatOptions`, settings.draftFormat),
    },
  ].filter(hasValue)
