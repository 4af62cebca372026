import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { PUSH_NOTIFICATION_APP_ID } from '../notifications'
import type { TeamSettings, TeamState } from './teamSlice'

type InStore = OfTeam & { readonly teamState: Pick<TeamState, 'teamSettings'> }

/** Modes of the lineup optimizer. Lineups that are set by hand have none. */
export const LYNRIX = {
  AUTO_OPTIMIZE_LINEUP: 'auto_optimize_lineup',
  AUTO_SWAP_INACTIVES: 'auto_swap_inactives',
} as const

export const getTeamSettings = ({
  leagueId,
  teamId,
  teamState,
}: InStore): TeamSettings | undefined => teamState.teamSettings[leagueId]?.[teamId]?.settings

const NONE: readonly string[] = []

export const getTeamPushNotifications = (ofTeam: InStore): readonly string[] =>
  getTeamSettings(ofTeam)?.notifications?.[PUSH_NOTIFICATION_APP_ID] ?? NONE

type Wanting = InStore & { readonly teamState: Pick<TeamState, 'wantedAlerts'> }

/** Ids of the notifications that the manager wants, including changes that aren't saved yet. */
export const getWantedAlerts = ({ teamState, ...team }: Wanting): readonly string[] =>
  teamState.wantedAlerts[team.leagueId]?.[team.teamId] ??
  getTeamPushNotifications({ ...team, teamState })
