import { cloneElement, isValidElement } from 'react'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'
import type { VideoProps } from '../Video'
import { heroes } from './heroes'

const isSigningIn = () =>
  NavigationService.getRootState().routes?.some(({ name }) => name === NAVIGATORS.MVPD) === true

let signIns = 0

/** Closes the film and opens the list of TV providers. After a sign-in, the film opens again. */
export const signInForFilm = (isSignedIn: () => boolean) => {
  const film = heroes.getShown()
  if (!film) return
  const { currentVideoIndex } = NowPlayingStore.getVideoState().videoData ?? {}
  heroes.close()
  NavigationService.navigate(NAVIGATORS.MVPD)
  const stopFollowing = NavigationService.getCurrentRef().addListener?.('state', () => {
    if (isSigningIn()) return
    stopFollowing?.()
    if (!isSignedIn()) return
    const { children } = film
    heroes.show({
      ...film,
      children: isValidElement<VideoProps>(children)
        ? cloneElement(children, { playlistVideoIndex: currentVideoIndex })
        : children,
      onDismiss: () => undefined,
      onFailed: heroes.close,
      // The screen that opened the film no longer owns it.
      owner: `sign-in ${++signIns}`,
    })
  })
}
