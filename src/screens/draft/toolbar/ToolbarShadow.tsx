/*
 * Draws a fade from translucent black to nothing just below its parent's bottom edge, where it
 * neither takes up space nor catches touches.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'

const FADE = [rgba(COLORS.BLACK, 0.16), rgba(COLORS.BLACK, 0)] as const

/** The toolbar's shadow on the content below it. */
export const ToolbarShadow = ({ height }: { readonly height: number }) => (
  <LinearGradient
    colors={FADE}
    pointerEvents="none"
    style={{ bottom: -height, height, left: 0, position: 'absolute', right: 0 }}
  />
)
