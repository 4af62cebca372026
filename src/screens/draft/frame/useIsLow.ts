import { useContext } from 'react'
import { LayoutContext } from '@/components/layout/LayoutProvider'

/** Whether the window is as low as that of a phone in landscape. */
export const useIsLow = () => {
  const { formFactor, isTablet } = useContext(LayoutContext)
  return !isTablet && !formFactor.compactWidth
}
