/*
 * Connects one card of the carousel to the store and draws either a loading card or the full
 * profile. The selector supplies the state of the selected week and, for a visible card, the
 * profile. `useProfile` receives the bound load actions with the props and returns the flags,
 * failures and handlers that the drawn card needs. Retries and the following of the week depend on
 * the card having the focus.
 */
import { useCallback, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { toggleWatched } from '@/components/player/watchPlayer'
import { Analytics } from '@/config/analytics/Analytics'
import { hasWeekGamesRunning, isWeekUnderWay } from '@/domain/game/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { useRepeatedLoad } from '@/loading/useRepeatedLoad'
import { useShown } from '@/loading/useShown'
import type { ProfiledPlayer } from '@/navigation/openPlayerProfile'
import type { RootState } from '@/store/types'
import { PlayerProfile } from './PlayerProfile'
import { PlayerProfileLoading } from './PlayerProfileLoading'
import {
  closeProfile,
  followWeek,
  loadFilmRoom,
  loadGameLog,
  loadProfile,
  refreshProfile,
  updateProfile,
} from './profileLoads'
import type { ProfileRoute } from './profileRoute'
import { createProfileView } from './profileView'
import { useProfile } from './useProfile'

interface Card
  extends ProfiledPlayer,
    Pick<ProfileRoute, 'compareDisabled' | 'draft' | 'fromAnalytics' | 'shouldHaveTeamAction'> {
  /** Whether this is the card in the middle. */
  readonly isFocused: boolean
  /**
   * Whether the screen around the cards has the focus. A card counts as focused only if this and
   * `isFocused` are both true.
   */
  readonly isScreenFocused: boolean
  /** Whether this is the card in the middle or one next to it. */
  readonly isVisible: boolean
  /** Loads the player at once. Default: only if the card stays in the middle for a moment. */
  readonly loadImmediate?: boolean
  readonly width: number
}

/**
 * React Redux accepts a function that returns the selector and calls it once for each mounted
 * card.
 */
const connector = connect(
  () => {
    // Created per card, so whatever this selector remembers belongs to one card and isn't shared
    // with its neighbours.
    const getView = createProfileView()
    return (state: RootState, { draft, isVisible, playerId, ...card }: Card) => {
      // A draft rules out team actions, even if the route asks for them.
      const shouldHaveTeamAction = card.shouldHaveTeamAction && !draft
      const wanted = { draft, playerId, shouldHaveTeamAction }
      const inWeek = { gameState: state.gameState, week: getSelectedId(state).week }
      // A card out of view gets no profile, which saves the selector's work and makes the
      // component fall back to the loading card. Captions that are switched off become `undefined`
      // instead of `false`.
      return {
        areGamesRunning: hasWeekGamesRunning(inWeek),
        connectionType: state.userPreferenceState.connectionType,
        hasCaptions: state.userState.closedCaptioning || undefined,
        isUnderWay: isWeekUnderWay(inWeek),
        profile: isVisible ? getView(state, wanted) : undefined,
      }
    }
  },
  {
    closeProfile,
    followWeek,
    loadFilmRoom,
    loadGameLog,
    loadProfile,
    refreshProfile,
    toggleWatched,
    updateProfile,
  },
)

/** The card of one player, which loads its data when it comes into view. */
export const BasePlayerProfileContainer = (props: Card & ConnectedProps<typeof connector>) => {
  const { connectionType, loadImmediate, playerId, profile } = props
  // Narrower than the prop of the same name: the middle card loses its focus when another screen
  // has it. Everything below uses this value.
  const isFocused = props.isFocused && props.isScreenFocused
  const isOffline = connectionType === 'none'
  const loads = useProfile({ isFocused, isOffline, loadImmediate, playerId }, props)
  // Being offline counts as not being shown. The condition therefore turns true when a focused
  // card gets its connection back, as well as when an online card comes into focus.
  useShown(isFocused && !isOffline, loads.retryFailed)
  // The week is followed only once the card's own loading is over, so the two don't overlap.
  const isFollowed = isFocused && !loads.isLoading && props.isUnderWay
  useRepeatedLoad(isFollowed, props.followWeek, [props.areGamesRunning])
  const [isWatchLoading, setWatchLoading] = useState(false)
  // Without a profile there is no `leagueId`, and `onWatch` then returns before it changes
  // anything.
  const { isWatched = false, leagueId } = profile ?? {}
  const { toggleWatched } = props
  // The loading flag is raised before the request and lowered after the reply. In between,
  // `watching` is `null`, so the footer can show a spinner instead of a button that could be
  // pressed twice.
  const onWatch = useCallback(async () => {
    if (!leagueId) return
    setWatchLoading(true)
    if (await toggleWatched({ isWatched, playerId })) {
      // Tracked only if the toggle reports success. `isWatched` still holds the value from before
      // the press, so `true` means that the player has just been removed.
      Analytics.shared.trackAction({
        linkModule: 'Add Player',
        linkName: `${isWatched ? 'Remove' : 'Add'} player to watchlist`,
        linkType: 'Button',
      })
    }
    setWatchLoading(false)
  }, [isWatched, leagueId, playerId, toggleWatched])

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (!profile) {
    return (
      <PlayerProfileLoading
        failure={
          loads.failed.details && (
            <LoadFailure onPress={loads.failed.details} text="Couldn’t load this player" />
          )
        }
        firstName={props.firstName}
        lastName={props.lastName}
      />
    )
  }
  // The game log shows the season the user picked, or else the first one the profile lists, or
  // else an empty string. `watching` carries two facts in one value: `null` during a change,
  // otherwise whether the player is watched.
  return (
    <PlayerProfile
      compareDisabled={props.compareDisabled}
      connectionType={connectionType}
      defaultClosedCaptionEnabled={props.hasCaptions}
      draft={props.draft}
      fromAnalytics={props.fromAnalytics}
      gameLogSeason={loads.pickedSeason ?? profile.gameLogSeasons[0] ?? ''}
      isFilmLoading={loads.isFilmLoading}
      isFocused={isFocused}
      isLoading={loads.isLoading}
      isRefreshing={loads.isRefreshing}
      onFilmRoom={loads.openFilmRoom}
      onGameLogSeason={loads.pickSeason}
      onRefresh={loads.refresh}
      onWatch={onWatch}
      profile={profile}
      failed={loads.failed}
      watching={isWatchLoading ? null : isWatched}
      width={props.width}
    />
  )
}

export const PlayerProfileContainer = connector(BasePlayerProfileContainer)
