/*
 * Switches between searching for players and comparing them, depending on how many are chosen.
 * `useChosenPlayers` holds the selection and `useCandidates` the search, and both feed the list
 * until two ids are present. A complete pair is recorded as recently compared, its details are
 * loaded, and `PlayerComparison` takes the list's place. Removing a player brings the list back.
 */
import { useCallback, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { addRecentlyComparedPlayers, getPlayerDetails } from '@/api/vuzazad/actions/player'
import { getPlayers } from '@/api/vuzazad/actions/playerLists'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { getProfiles } from '@/domain/player/profiles'
import { getPlayer } from '@/domain/player/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { openPlayerProfile, type PlayerProfileRoute } from '@/navigation/openPlayerProfile'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { allWorked } from '@/store/allWorked'
import type { AppThunk, RootState } from '@/store/types'
import { CandidateList } from './CandidateList'
import { ChosenPlayers } from './ChosenPlayers'
import { type CandidateSearch, getCandidates } from './candidates'
import { getCompareSources, getComparison } from './compareSources'
import { FIRST_VIEWS, PlayerComparison } from './PlayerComparison'
import { useCandidates } from './useCandidates'
import { useChosenPlayers } from './useChosenPlayers'

type OfProfile = Pick<PlayerProfileRoute, 'focusedPlayer' | 'fromAnalytics'>

/** Opens a player's profile in a carousel with the other players of the list. */
const openCandidate =
  (profile: OfProfile, search: CandidateSearch): AppThunk =>
  (_dispatch, getState) => {
    // Reads the state at the moment of the press. Running `getCandidates` with the list's own
    // search gives the profiles the same order as the rows.
    const sources = getCompareSources(getState())
    const playerIds = getCandidates(sources, search)
      .flatMap(({ data }) => data)
      .map(({ playerId }) => playerId)
    const players = getProfiles(playerIds, sources.playerState)
    // Profiles opened from here offer no comparison, since the user is already choosing one.
    openPlayerProfile({ ...profile, compareDisabled: true, players }, debouncedPush)
  }

const connector = connect((state: RootState) => ({ sources: getCompareSources(state) }), {
  addRecentlyComparedPlayers,
  getPlayerDetails,
  getPlayers,
  getTeamRoster,
  openCandidate,
})

type Props = ParamsOf<'compare-players'> & ConnectedProps<typeof connector> & FocusProps

/** Lets the user select two players, and then compares them. */
export const BaseComparePlayersScreen = (props: Props) => {
  const { fromAnalytics, isFocused, openCandidate, sources } = props
  const { leagueId, week } = sources.id
  useOpenedLeague(isFocused, leagueId)
  const { playerIds, remove, toggle } = useChosenPlayers(props)
  const candidates = useCandidates(isFocused, sources, props)
  // Kept here and not in `PlayerComparison`, which unmounts when a player is removed. The chosen
  // graphs and statistics thus survive replacing a player.
  const [views, setViews] = useState(FIRST_VIEWS)

  const [leftId, rightId] = playerIds
  const isPair = Boolean(leftId && rightId)
  // The page's address may name a player who isn't in the store.
  const isUnknown = playerIds.some((playerId) => !getPlayer({ ...sources, playerId }))
  // Requests every chosen player at once and joins the results into one, so a single failure
  // message covers them all.
  const loadDetails = () =>
    allWorked(playerIds.map((playerId) => props.getPlayerDetails({ leagueId, playerId, week })))
  // One known player needs no details yet: '12' alone loads nothing, and adding '14' loads both.
  // One unknown player is loaded straight away, as the card would otherwise have nothing to show.
  // With nobody chosen, `some` is false and nothing loads. The ids are part of the key, so another
  // pair loads anew.
  const { reload, status } = useLoadOnce(isFocused && (isPair || isUnknown), loadDetails, [
    leagueId,
    ...playerIds,
  ])
  useShown(isPair, () => props.addRecentlyComparedPlayers(playerIds), playerIds)

  const { search } = candidates
  // A stable handler lets the memoized candidate cards skip redrawing. It must change with
  // `search`, or the profile carousel would be built from an old search.
  const open = useCallback(
    (focusedPlayer: string) => openCandidate({ focusedPlayer, fromAnalytics }, search),
    [fromAnalytics, openCandidate, search],
  )

  // Used by both branches below, so the cards and a load failure stay at the top in either mode.
  const header = (
    <>
      <ChosenPlayers onRemove={remove} playerIds={playerIds} sources={sources} />
      {status === 'failed' ? <LoadFailure onPress={reload} text="Couldn’t load players" /> : null}
    </>
  )
  // Tests the ids again instead of `isPair`, because this lets TypeScript treat both as strings in
  // the pair.
  return (
    <ScreenContainer avoidKeyboard>
      {leftId && rightId ? (
        <PlayerComparison
          comparison={getComparison(sources, [leftId, rightId])}
          header={header}
          onViewsChange={setViews}
          views={views}
        />
      ) : (
        <CandidateList
          candidates={candidates}
          chosenIds={playerIds}
          header={header}
          onOpen={open}
          onToggle={toggle}
          sources={sources}
        />
      )}
    </ScreenContainer>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` passes through the store connection to the
 * screen.
 */
export const ComparePlayersScreen = withNavigationFocus(connector(BaseComparePlayersScreen))
