/*
 * Centres a hexagon's content and takes its drawing out of the layout, so that both share one
 * place.
 */
import { StyleSheet } from 'react-native'

const centred = { alignItems: 'center', justifyContent: 'center' } as const

export const hexagonStyles = StyleSheet.create({
  container: { flex: 1, ...centred },
  layer: { position: 'absolute', ...centred },
})
