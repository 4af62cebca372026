import { cloneElement, isValidElement } from 'react'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'
import type { VideoProps } from '../Video'
import { heroes } from './heroes'

const isSigningIn = () =>
  NavigationService.getRootState().routes?.some(({ name }) => name === NAVIGATORS.MVPD) === true

let signIns = 0

/**
 * Leads from a film for customers to the TV providers. Whoever has signed in there finds the film
 * again, and it plays; anybody else is back in the app.
 */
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
      // Its screen has let go of it.
      owner: `sign-in ${++signIns}`,
    })
  })
}
