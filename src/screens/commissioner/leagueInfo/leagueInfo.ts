/*
 * Converts between the league's data and the values of the league info form. `leagueInfoOf` fills
 * the form from the league, its settings and the password, and `toAttributes` turns the edited
 * values into the two groups that are saved.
 */
import { RULES } from '@/domain/league/ruleTable'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { toGroups } from '../frame/ruleFields'
import type { LeagueSettingsV3 } from '../frame/saveSettings'
import type { Changes } from '../frame/useEditor'

const SHOWN = '1'
const HIDDEN = '0'

/**
 * Visibility stays a string here, unlike `autoActivate`, so code that shows it as a switch needs
 * `isShownToAll` and `toViewable`.
 */
interface LeagueInfo {
  readonly autoActivate: boolean
  readonly leagueName: string
  readonly leaguePassword: string
  readonly startWeek: string
  readonly viewable: string
}

export const isShownToAll = (viewable: string) => viewable === SHOWN
export const toViewable = (isShown: boolean) => (isShown ? SHOWN : HIDDEN)

export const leagueInfoOf = (
  { name }: VuzazadLeague,
  settings: LeagueSettings,
  leaguePassword = '',
): LeagueInfo => ({
  autoActivate: RULES.autoActivate.read(settings),
  leagueName: name ?? '',
  leaguePassword,
  startWeek: String(RULES.startWeek.read(settings)),
  viewable: toViewable(RULES.viewable.read(settings)),
})

/** The changes under the names that the server expects. */
export const toAttributes = (changes: Changes<LeagueInfo>): LeagueSettingsV3 => {
  // Fields that weren't edited are undefined, and they must stay so to be left out of the save.
  const { autoActivate, leagueName, leaguePassword, startWeek, viewable } = changes
  // An unedited `viewable` stays undefined and doesn't turn into false. '0' is a non-empty string
  // and so truthy, which lets it reach `isShownToAll` and become false. An empty week counts as no
  // change.
  const { basicSettings, scheduleSettings } = toGroups(['autoActivate', 'startWeek', 'viewable'], {
    isAutoActivate: autoActivate,
    isViewable: viewable && isShownToAll(viewable),
    startWeek: startWeek || undefined,
  })
  // The name and password don't go through `toGroups`, so they are added to the basic settings by
  // hand.
  return {
    basicSettings: { ...basicSettings, name: leagueName, password: leaguePassword },
    scheduleSettings,
  }
}
