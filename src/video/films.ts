import type { ContentItem } from '@/domain/content/contentSlice'
import { getVideoPlaylist } from '@/domain/content/videoPlaylist'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'

/** A list's videos, and the index of the first one to play. */
export type Films = ReturnType<typeof getVideoPlaylist>

/** Tells the user that videos need a connection. */
export const tellOffline = () =>
  showAlert({ message: 'You’re offline. Connect to the internet to watch.', type: 'warning' })

/** The videos that a press on one of `items` plays; `null` without any, or without a connection. */
export const findFilms =
  (items: readonly ContentItem[], { id }: ContentItem): AppThunk<Films | null> =>
  (dispatch, getState) => {
    const films = getVideoPlaylist(items, id)
    if (getState().userPreferenceState.connectionType !== 'none') {
      return films.playlist.length ? films : null
    }
    dispatch(tellOffline())
    return null
  }
