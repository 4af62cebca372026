/*
 * Takes the selected league's scoring from the store, loads it and hands it to `ScoringEditor`. A
 * loading screen comes first, and a failed load leads to a message from which the user can try
 * again. Who may edit is decided here, which also sets how long loaded scoring counts as fresh.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { isLeagueManager } from '@/domain/league/roles'
import { isOffseason } from '@/domain/league/weeks'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoad } from '@/loading/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { MINUTE } from '@/util/durations'
import { ScoringEditor } from './ScoringEditor'
import { loadScoring, saveScoring } from './scoringActions'

const connector = connect(
  ({ gameState, leagueState, selectedState, userState }: RootState) => {
    const league = getSelectedLeague({ leagueState, selectedState })
    return {
      errors: leagueState.errors,
      isEditable:
        isLeagueManager({ league, userId: getUserId(userState) }) &&
        !isOffseason({ leagueSettings: league?.settings }),
      leagueId: getSelectedLeagueId(selectedState),
      scoring: league?.settings?.scoring,
      stats: gameState.vuzazadConfig?.stats,
    }
  },
  { loadScoring, saveScoring },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/** The league's points for each statistic. Commissioners can change them. */
export const BaseScoring = ({
  isFocused,
  leagueId,
  loadScoring,
  saveScoring,
  ...league
}: Props) => {
  const load = () => loadScoring(leagueId)
  // A commissioner's scoring doesn't get too old, since `loadScoring` starts by removing the
  // errors and would take away the reasons shown at refused fields. For others it's good for a
  // minute.
  const { reload, status } = useLoad(isFocused, load, [leagueId], {
    maxAge: league.isEditable ? Number.POSITIVE_INFINITY : MINUTE,
  })
  if (status === 'loading') return <ScreenContainer loading />
  if (status === 'failed') {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load the scoring" />
      </ScreenContainer>
    )
  }
  // The key gives each league its own editor. Without it, the form would keep the values and
  // changes of the league selected before.
  return (
    <ScoringEditor
      {...league}
      key={leagueId}
      onSave={(changes) => saveScoring(leagueId, changes)}
    />
  )
}

export const Scoring = connector(BaseScoring)
