import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { closeOnBack } from '../system/browserHistory'

export interface DockableLayerProps extends PropsWithChildren {
  /** Shown small, so that the app around it can be used. */
  readonly isDocked: boolean
  readonly label: string
  readonly onBack: () => void
  readonly onEscape: () => void
}

/** Covers the whole app until it is docked. Its children stay mounted, unlike those of a modal. */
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
