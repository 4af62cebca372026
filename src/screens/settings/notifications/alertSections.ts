import type { GameState } from '@/domain/game/gameSlice'
import { PUSH_NOTIFICATION_GROUP } from '@/domain/notifications'

type Catalogue = NonNullable<GameState['pushNotifications']>

/** The sections, from top to bottom. Lynrix's alerts have a screen of their own. */
const SECTIONS = [
  { group: PUSH_NOTIFICATION_GROUP.COMMISSIONER, isForManagers: true, name: 'commissioner' },
  { group: PUSH_NOTIFICATION_GROUP.MY_TEAM, isForManagers: false, name: 'myTeam' },
  { group: PUSH_NOTIFICATION_GROUP.LEAGUE_ACTIVITY, isForManagers: false, name: 'leagueActivity' },
  { group: PUSH_NOTIFICATION_GROUP.GAME_DAY, isForManagers: false, name: 'gameDay' },
] as const

/** A team's alerts, grouped by subject. */
export const getAlertSections = (catalogue: Catalogue | null | undefined, isManager: boolean) =>
  SECTIONS.filter(({ isForManagers }) => isManager || !isForManagers)
    .map(({ group, name }) => ({
      data: (catalogue ?? []).filter(({ type }) => type === group),
      name,
    }))
    .filter(({ data }) => data.length > 0)
