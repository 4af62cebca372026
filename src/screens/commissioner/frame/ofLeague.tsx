import { type ComponentType, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { GameState } from '@/domain/game/gameSlice'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { type useLoad, useLoadOnce } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { AppThunk, RootState } from '@/store/types'

export interface EditorProps<Loaded = true> {
  /** The options of each setting. */
  readonly catalogue: GameState['settings']
  readonly league: VuzazadLeague
  readonly leagueId: string
  /** What `load` resolved with, for data that isn't in the store. */
  readonly loaded: Loaded
  readonly settings: LeagueSettings
}

/** Resolves with false if the data couldn't be loaded. */
type Load<Loaded> = (leagueId: string) => AppThunk<Promise<Loaded | false>>

/**
 * Creates a screen that calls `load` and then shows `Editor`. Both start again when another league
 * is selected. Lists pass `useLoad`, to stay up to date while they are open. Forms load only once.
 */
export const ofLeague = <Loaded = true>(
  Editor: ComponentType<EditorProps<Loaded>>,
  load: Load<Loaded>,
  useLeagueLoad: typeof useLoad = useLoadOnce,
) => {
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
    const [outcome, setOutcome] = useState<{ leagueId: string; loaded: Loaded }>()
    const { reload, status } = useLeagueLoad(isFocused, async () => {
      const loaded = await props.load(leagueId)
      if (loaded === false) return false
      setOutcome({ leagueId, loaded })
      return true
    }, [leagueId])
    if (status === 'loading') return <ScreenContainer loading />
    const loaded = outcome?.leagueId === leagueId && outcome.loaded
    if (!loaded || !league?.settings) {
      return (
        <ScreenContainer>
          <LoadFailure onPress={reload} text="Couldn’t load league settings" />
        </ScreenContainer>
      )
    }
    const { settings } = league
    return <Editor {...{ catalogue, league, leagueId, loaded, settings }} key={leagueId} />
  }
  return withNavigationFocus(connector(EditorOfLeague))
}
