import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useContext, useLayoutEffect, useState } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { NowPlayingStore } from '@/video/nowPlaying/NowPlayingStore'
import { useVideoState } from '@/video/nowPlaying/useVideoState'

/** Lower than any window but that of a picture in the picture. */
const LOWEST_WINDOW = 300

/** Whether the picture has the screen for itself, without a bar: at its largest and its smallest. */
export const usePictureAlone = () => {
  const [isFullScreen, onFullscreenChanged] = useState(false)
  const isPiPEnabled = useVideoState(NowPlayingStore, 'isPiPEnabled')
  const { window } = useContext(LayoutContext)
  const { setOptions } = useNavigation<NavigationProp<ParamListBase>>()
  // Android puts the whole app into the small window, a browser the picture alone.
  const isAlone = isFullScreen || (isPiPEnabled === true && window.height < LOWEST_WINDOW)
  useLayoutEffect(() => setOptions({ headerShown: !isAlone }), [isAlone, setOptions])
  return { isAlone, onFullscreenChanged }
}
