import { type PropsWithChildren, useEffect, useState } from 'react'
import { FIRST_FACES, OTHER_FACES } from '@/components/theme/fontFaces'
import { loadFonts, loadFontsLater } from '@/platform/fonts'

/** Holds the first view back until its texts and icons can be drawn in their own faces. */
export const FontGate = ({ children }: PropsWithChildren) => {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    const showApp = () => setIsReady(true)
    // Without its faces the app still works, in those of the device.
    loadFonts(FIRST_FACES).then(showApp, showApp)
  }, [])
  useEffect(() => {
    if (isReady) loadFontsLater(OTHER_FACES).catch(() => undefined)
  }, [isReady])
  return isReady ? children : null
}
