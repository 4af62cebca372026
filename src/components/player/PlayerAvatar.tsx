import { type ComponentProps, useContext } from 'react'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getCurrentSeason } from '@/domain/game/selectors'
import { getSeasonRank } from '@/domain/player/figures'
import { getPlayerByQorGlobalEntityId, getPlayerImage } from '@/domain/player/selectors'
import type { RootState } from '@/store/types'
import type { Avatar } from '../avatar/Avatar'
import { AvatarWithRing } from './AvatarWithRing'
import { getRingType } from './avatarStories'
import { PlayerStatusBadge } from './PlayerStatusBadge'
import { PlayerStories, type PlayerStoriesProps } from './PlayerStories'
import { SeasonRank } from './SeasonRank'
import { StoryPlayerContext } from './StoryPlayerContext'

type OfAvatar = 'accessibilityLabel' | 'backgroundColor' | 'resizeMode' | 'size'

interface Props extends PlayerStoriesProps, Pick<ComponentProps<typeof Avatar>, OfAvatar> {
  readonly hidePlayerStories?: boolean | undefined
  readonly hideRank?: boolean | undefined
  readonly hideStatus?: boolean | undefined
  /** Default: the player's rank in the season. */
  readonly rank?: number | string | undefined
  /** Makes the rank green, for the player that Velora recommends in a draft. */
  readonly velora?: boolean | undefined
}

// Single values instead of the whole player, so that the many avatars of a list rarely redraw.
const connector = connect(
  (state: RootState, { hidePlayerStories, playerId: qorGlobalEntityId, rank }: Props) => {
    const { gameState, playerState } = state
    const player = getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId })
    return {
      image: getPlayerImage(player),
      injuryStatus: player?.injuryGameStatus ?? '',
      name: player?.name ?? '',
      rank: rank ?? getSeasonRank({ player, season: getCurrentSeason(gameState) }),
      ringType: hidePlayerStories ? 'none' : getRingType(state, player),
    } as const
  },
  {},
)

export const BasePlayerAvatar = ({
  accessibilityLabel,
  backgroundColor,
  hideRank,
  hideStatus,
  image,
  injuryStatus,
  name,
  rank,
  resizeMode,
  ringType,
  size = 56,
  velora,
  ...ofStories
}: Props & ConnectedProps<typeof connector>) => {
  const storyPlayer = useContext(StoryPlayerContext)
  const type = storyPlayer ? ringType : 'none'
  const label = accessibilityLabel || name
  const shownRank = hideRank ? 0 : Number(rank)
  const shownStatus = hideStatus ? '' : injuryStatus
  const avatar = (
    <AvatarWithRing
      accessibilityLabel={label}
      backgroundColor={backgroundColor}
      layered
      resizeMode={resizeMode}
      size={size}
      source={image}
      type={type}
    >
      {shownStatus ? <PlayerStatusBadge bottom injuryStatus={shownStatus} /> : null}
      {shownRank ? <SeasonRank rank={shownRank} velora={velora} /> : null}
    </AvatarWithRing>
  )
  return (
    <View style={{ height: size, width: size }}>
      {storyPlayer ? (
        <PlayerStories
          {...ofStories}
          // A button's label replaces the texts inside it, so it repeats the status and the rank.
          accessibilityLabel={[`Stories of ${label}`, shownStatus, shownRank && `Rank ${shownRank}`]
            .filter(Boolean)
            .join(', ')}
          hasStories={type !== 'none'}
          name={name}
          storyPlayer={storyPlayer}
        >
          {avatar}
        </PlayerStories>
      ) : (
        avatar
      )}
    </View>
  )
}

/** A player's headshot with injury and rank. A press plays the player's stories, if any. */
export const PlayerAvatar = connector(BasePlayerAvatar)
