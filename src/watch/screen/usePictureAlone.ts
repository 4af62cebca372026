import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useContext, useLayoutEffect, useState } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { NowPlayingStore } from '@/video/nowPlaying/NowPlayingStore'
import { useVideoState } from '@/video/nowPlaying/useVideoState'

/** In points. Picture-in-picture windows are lower than this; other windows rarely are. */
const LOWEST_WINDOW = 300

/**
 * Whether only the player is visible, in full screen or picture-in-picture. If so, this also hides
 * the screen's header.
 */
export const usePictureAlone = () => {
  const [isFullScreen, onFullscreenChanged] = useState(false)
  const isPiPEnabled = useVideoState(NowPlayingStore, 'isPiPEnabled')
  const { window } = useContext(LayoutContext)
  const { setOptions } = useNavigation<NavigationProp<ParamListBase>>()
  // On Android, picture-in-picture contains the whole app; in browsers only the video.
  const isAlone = isFullScreen || (isPiPEnabled === true && window.height < LOWEST_WINDOW)
  useLayoutEffect(() => {
    if (!isAlone) return
    setOptions({ headerShown: false })
    return () => setOptions({ headerShown: true })
  }, [isAlone, setOptions])
  return { isAlone, onFullscreenChanged }
}
