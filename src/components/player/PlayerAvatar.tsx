import { type ComponentProps, memo, useContext } from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { getCurrentSeason } from '@/domain/game/selectors'
import { getSeasonRank } from '@/domain/player/figures'
import { getPlayerByQorGlobalEntityId, getPlayerImage } from '@/domain/player/selectors'
import type { RootState } from '@/store/types'
import type { Avatar } from '../avatar/Avatar'
import { AvatarWithRing } from './AvatarWithRing'
import { getRingType } from './avatarStories'
import { HeadshotStories, type HeadshotStoriesProps } from './HeadshotStories'
import { PlayerStatusBadge } from './PlayerStatusBadge'
import { SeasonRank } from './SeasonRank'
import { StoryPlayerContext } from './StoryPlayerContext'

type OfAvatar = 'accessibilityLabel' | 'backgroundColor' | 'resizeMode' | 'size'

interface Props extends HeadshotStoriesProps, Pick<ComponentProps<typeof Avatar>, OfAvatar> {
  readonly hidePlayerStories?: boolean | undefined
  readonly hideRank?: boolean | undefined
  readonly hideStatus?: boolean | undefined
  /** Default: the player's rank in the season. */
  readonly rank?: number | string | undefined
  /** Makes the rank green, for the player that Velora recommends in a draft. */
  readonly velora?: boolean | undefined
}

// Single values instead of the whole player, so that the many avatars of a list rarely redraw.
const shapePlayer = (state: RootState, { hidePlayerStories, playerId, rank }: Props) => {
  const { gameState, playerState } = state
  const player = getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId: playerId })
  return {
    image: getPlayerImage(player),
    injuryStatus: player?.injuryGameStatus ?? '',
    name: player?.name ?? '',
    rank: rank ?? getSeasonRank({ player, season: getCurrentSeason(gameState) }),
    ringType: hidePlayerStories ? 'none' : getRingType(state, player),
  } as const
}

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
}: Props & ReturnType<typeof shapePlayer>) => {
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
  if (!storyPlayer) return avatar
  return (
    <HeadshotStories
      {...ofStories}
      // A button's label replaces the texts inside it, so it repeats the status and the rank.
      accessibilityLabel={[`Stories of ${label}`, shownStatus, shownRank && `Rank ${shownRank}`]
        .filter(Boolean)
        .join(', ')}
      hasStories={type !== 'none'}
      name={name}
      size={size}
      storyPlayer={storyPlayer}
    >
      {avatar}
    </HeadshotStories>
  )
}

/** A player's headshot with injury and rank. A press plays the player's stories, if any. */
export const PlayerAvatar = memo((props: Props) => {
  const player = useSelector((state: RootState) => shapePlayer(state, props), shallowEqual)
  return <BasePlayerAvatar {...props} {...player} />
})
