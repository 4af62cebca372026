import { textParams } from '@/navigation/textParams'
import { trackingValues } from '@/tracking/trackingValues'

const leagueOf = textParams('leagueId')

/** The page of a league that the user has found in the directory. */
export const leagueToJoin = (params: unknown) => ({
  ...leagueOf(params),
  analytics: trackingValues.view.fanLeaguesJoin,
  hasHelp: false,
  shouldShowJoinButton: true,
  shouldShowTeamsList: true,
})

/** The rules of a league in which the user plays. */
export const ownLeague = (params: unknown) => ({
  ...leagueOf(params),
  analytics: { ...trackingValues.view.leagueRules, pageDetail: 'league' },
  hasHelp: true,
})
