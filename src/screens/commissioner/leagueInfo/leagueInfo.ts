import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import type { LeagueSettingsV3 } from '../frame/saveSettings'
import type { Changes } from '../frame/useEditor'

const SHOWN = '1'
const HIDDEN = '0'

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
  { isAutoActivate, startWeek, viewable }: LeagueSettings,
  leaguePassword = '',
): LeagueInfo => ({
  autoActivate: isAutoActivate ?? false,
  leagueName: name ?? '',
  leaguePassword,
  startWeek: String(startWeek || 1),
  viewable: toViewable(viewable),
})

/** The league's own names for what was changed. */
export const toAttributes = (changes: Changes<LeagueInfo>): LeagueSettingsV3 => {
  const { autoActivate, leagueName, leaguePassword, startWeek, viewable } = changes
  return {
    basicSettings: {
      isAutoActivate: autoActivate,
      isViewable: viewable && isShownToAll(viewable),
      name: leagueName,
      password: leaguePassword,
    },
    scheduleSettings: { startWeek: startWeek || undefined },
  }
}
