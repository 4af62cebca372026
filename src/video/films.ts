import type { ContentItem } from '@/domain/content/contentSlice'
import { getVideoPlaylist } from '@/domain/content/videoPlaylist'
import type { AppThunk } from '@/store/types'

/** The films of a list, and which of them plays first. */
export type Films = ReturnType<typeof getVideoPlaylist>

/** What a press on a list's film plays; nothing while there is no connection. */
export const findFilms =
  (items: readonly ContentItem[], { id }: ContentItem): AppThunk<Films | null> =>
  (_dispatch, getState) => {
    const films = getVideoPlaylist(items, id)
    const isOffline = getState().userPreferenceState.connectionType === 'none'
    return isOffline || !films.playlist.length ? null : films
  }
