import { getDraftMoment } from '@/domain/draftTimes/draftDay'
import type { GameState } from '@/domain/game/gameSlice'
import { getPlayoffPlan } from '@/domain/league/playoffPlan'
import { hasLockDay } from '@/domain/league/rules/draftRows'
import { RULE_NAMES, readRules } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { isValidDate } from '@/util/dates'

export type Catalogue = GameState['settings']

/** The last second of a day, or `null` if the text isn't a date. */
export const endOfDay = (day: string | null | undefined) => {
  const end = parseDateWithNoTime(day)
  end?.setHours(23, 59, 59)
  return isValidDate(end) ? end : null
}

interface Sources {
  readonly catalogue: Catalogue
  readonly leagueName: string | null | undefined
  readonly leagueSettings: LeagueSettings
}

/** The form's first values. Each key is the name under which the setting is saved. */
export const getInitialState = ({ catalogue, leagueName, leagueSettings }: Sources) => {
  const rules = readRules(RULE_NAMES, leagueSettings, catalogue)
  const { keeperLockDate } = rules
  return {
    ...rules,
    ...getDraftMoment(leagueSettings),
    keeperLockDate: hasLockDay(rules) && endOfDay(keeperLockDate) ? keeperLockDate : '',
    leagueName: leagueName ?? '',
    playoffWeeksAndNumTeams: getPlayoffPlan(leagueSettings),
    // The choices of these four rules have the keys "0" and "1" in the catalogue.
    postDraftWaivers: rules.postDraftWaivers ? '1' : '0',
    undroppableList: Number(rules.undroppableList),
    waiverLock: Number(rules.waiverLock),
    weeklyTiesAllowed: Number(rules.weeklyTiesAllowed),
  }
}

export type SettingValues = ReturnType<typeof getInitialState>
export type SettingKey = keyof SettingValues
