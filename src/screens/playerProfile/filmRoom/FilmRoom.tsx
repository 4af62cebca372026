/*
 * Shows a player's videos as one section per week, or a notice if there are none. The sections
 * keep the order of `videos`, and the tab's name, 'filmroom', goes along with each.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { EmptyList } from '@/components/table/EmptyList'
import { profileTab } from '../overview/profileTab'
import type { FilmRoomProps } from '../profileTabProps'
import { PlayerClips } from './PlayerClips'

/** A player's videos of the season, week by week. */
export const FilmRoom = profileTab('filmroom', ({ videos, ...profile }: FilmRoomProps) => {
  if (!videos.length) return <NoFilm />
  // The player's id is part of the key, so another player's section for the same week is mounted
  // afresh and doesn't inherit any state.
  return videos.map(({ list, week }) => (
    <PlayerClips
      connectionType={profile.connectionType}
      defaultClosedCaptionEnabled={profile.defaultClosedCaptionEnabled}
      heading={`Week ${week} game film`}
      key={`${profile.playerId}.${week}`}
      pageAnalytics={profile.pageAnalytics}
      playerId={profile.playerId}
      tab="filmroom"
      videos={list}
    />
  ))
})

const NoFilm = () => (
  <EmptyList
    body="You're a true grinder. Come back once the season begins to watch all the game tape on this player."
    header="No Film Yet, Coach"
    iconName={ICON_TYPES.COACHES_FILM}
    iconSize={96}
  />
)
