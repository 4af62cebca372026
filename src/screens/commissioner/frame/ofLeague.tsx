import type { ComponentType } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/navigation/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { AppThunk, RootState } from '@/store/types'

export interface EditorProps {
  /** What there is to choose from. */
  readonly catalogue: GameState['settings']
  readonly league: VuzazadLeague
  readonly leagueId: string
  readonly settings: LeagueSettings
}

type Load = (leagueId: string) => AppThunk<Promise<boolean>>

/**
 * An editor of the selected league. It opens once everything has come that it begins with, and
 * begins anew for another league.
 */
export const ofLeague = (Editor: ComponentType<EditorProps>, load: Load) => {
  const connector = connect(
    (state: RootState) => ({
      catalogue: state.gameState.settings,
      league: getSelectedLeague(state),
      leagueId: getSelectedLeagueId(state.selectedState),
    }),
    { load },
  )

  const EditorOfLeague = (props: ConnectedProps<typeof connector> & FocusProps) => {
    const { catalogue, isFocused, league, leagueId } = props
    const { reload, status } = useLoadOnce(
      isFocused && leagueId !== '',
      () => props.load(leagueId),
      [leagueId],
    )
    if (status === 'loading') return <ScreenContainer loading />
    if (status === 'failed' || !league?.settings) {
      return (
        <ScreenContainer>
          <LoadFailure onPress={reload} text="Error loading league settings" />
        </ScreenContainer>
      )
    }
    const { settings } = league
    return <Editor {...{ catalogue, league, leagueId, settings }} key={leagueId} />
  }
  return connector(withNavigationFocus(EditorOfLeague))
}
