import { type ConnectedProps, connect } from 'react-redux'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { likelyTeam, loadTeamAhead } from './loadTeamAhead'

const connector = connect(
  (state: RootState, { isFocused }: FocusProps) => ({
    leagueId: (isFocused && likelyTeam(state)?.leagueId) || '',
  }),
  { loadTeamAhead },
)

/** Loads the team that the user will probably open next from the home screen. Draws nothing. */
const BaseTeamAhead = ({ leagueId, loadTeamAhead }: ConnectedProps<typeof connector>) => {
  useShown(leagueId !== '', loadTeamAhead, [leagueId])
  return null
}

export const TeamAhead = withNavigationFocus(connector(BaseTeamAhead))
