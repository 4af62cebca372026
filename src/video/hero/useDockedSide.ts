/*
 * While a film is docked on a tablet, asks once how the device is held and locks the screen to the
 * matching landscape side.
 */
import { useContext, useEffect } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { deviceOrientation } from '@/platform/system/deviceOrientation'
import { lockOrientation } from '@/platform/system/orientation'

const HELD_TO_THE_RIGHT: readonly string[] = ['LANDSCAPE-RIGHT', 'PORTRAIT-UPSIDEDOWN']

/** On tablets, keeps the screen from turning while a film is docked. */
export const useDockedSide = (isDocked: boolean) => {
  const { isTablet } = useContext(LayoutContext)
  useEffect(() => {
    if (!isDocked || !isTablet) return
    let hasEnded = false
    deviceOrientation().then((held) => {
      // The answer may come after undocking; a lock set then would replace the `landscape` one
      // from the cleanup and stay.
      if (hasEnded || held === 'UNKNOWN') return
      lockOrientation(HELD_TO_THE_RIGHT.includes(held) ? 'landscapeRight' : 'landscapeLeft')
    })
    return () => {
      hasEnded = true
      lockOrientation('landscape')
    }
  }, [isDocked, isTablet])
}
