import type { ContentItem } from '@/domain/content/contentSlice'
import { getVideoPlaylist } from '@/domain/content/videoPlaylist'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'

/** The films of a list, and which of them plays first. */
export type Films = ReturnType<typeof getVideoPlaylist>

/** Says why a press on a film plays nothing. */
export const tellOffline = () =>
  showAlert({ message: 'You’re offline. Films play with a connection.', type: 'warning' })

/** What a press on a list's film plays; nothing while there is no connection. */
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
