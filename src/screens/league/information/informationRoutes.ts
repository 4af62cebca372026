import { trackingValues } from '@/tracking/trackingValues'

interface Route {
  readonly leagueId: string
}

/** Props of `LeagueInformationScreen` for a league from the directory, which the user can join. */
export const leagueToJoin = (route: Route) => ({
  ...route,
  analytics: trackingValues.view.fanLeaguesJoin,
  hasHelp: false,
  shouldShowJoinButton: true,
  shouldShowTeamsList: true,
})

/** Props of `LeagueInformationScreen` for a league that the user is in. */
export const ownLeague = (route: Route) => ({
  ...route,
  analytics: { ...trackingValues.view.leagueRules, pageDetail: 'league' },
  hasHelp: true,
})
