import { trackingValues } from '@/tracking/trackingValues'

interface Route {
  readonly leagueId: string
}

/** The page of a league that the user has found in the directory. */
export const leagueToJoin = (route: Route) => ({
  ...route,
  analytics: trackingValues.view.fanLeaguesJoin,
  hasHelp: false,
  shouldShowJoinButton: true,
  shouldShowTeamsList: true,
})

/** The rules of a league in which the user plays. */
export const ownLeague = (route: Route) => ({
  ...route,
  analytics: { ...trackingValues.view.leagueRules, pageDetail: 'league' },
  hasHelp: true,
})
