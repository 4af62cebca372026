import { type ConnectedProps, connect } from 'react-redux'
import { useShown } from '@/navigation/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { likelyTeam, loadTeamAhead } from './loadTeamAhead'

const connector = connect(
  (state: RootState, { isFocused }: FocusProps) => ({
    leagueId: (isFocused && likelyTeam(state)?.leagueId) || '',
  }),
  { loadTeamAhead },
)

/** Draws nothing on home, but has the team ready that its user most likely opens. */
const BaseTeamAhead = ({ leagueId, loadTeamAhead }: ConnectedProps<typeof connector>) => {
  useShown(leagueId !== '', loadTeamAhead, [leagueId])
  return null
}

export const TeamAhead = withNavigationFocus(connector(BaseTeamAhead))
