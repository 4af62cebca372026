import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { closeOnBack } from '../system/browserHistory'

export interface DockableLayerProps extends PropsWithChildren {
  /** What it shows is small, and the app can be used around it. */
  readonly isDocked: boolean
  readonly label: string
  readonly onBack: () => void
  readonly onEscape: () => void
}

/**
 * Lies over the whole app until it is docked. It keeps its children through all that, which the
 * platform's own dialogs can't.
 */
export const DockableLayer = ({ children, isDocked, label, onBack }: DockableLayerProps) => {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!isDocked) return closeOnBack(() => goBack())
  }, [isDocked])
  return (
    <View aria-label={label} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  )
}
