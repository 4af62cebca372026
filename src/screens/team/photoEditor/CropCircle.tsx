/*
 * Draws one path over the photo, a rectangle with a circle inside it, and a white outline around
 * the circle. The even-odd rule leaves the inside of the circle unpainted. The diameter comes from
 * getDiameter, which the crop uses too.
 */
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { Path, Svg } from '@/platform/views/svg'
import { getDiameter } from './cropGeometry'

interface Props {
  readonly height: number
  readonly width: number
}

/** Darkens the parts of the photo that the round logo won't show. */
export const CropCircle = ({ height, width }: Props) => {
  const diameter = getDiameter({ height, width })
  const radius = diameter / 2
  // Two of these arcs make the circle, from its left end to the right and back. In an area 375
  // wide and 600 high the radius is 171.5, and the path starts at 16, 300.
  const half = `a${radius} ${radius} 0 0 1`
  const circle = `M${width / 2 - radius} ${height / 2}${half} ${diameter} 0${half} ${-diameter} 0z`
  return (
    <View pointerEvents="none" style={styles.cover}>
      <Svg height={height} viewBox={`0 0 ${width} ${height}`} width={width}>
        <Path
          d={`M0 0h${width}v${height}h${-width}z${circle}`}
          fill={rgba(COLORS.BLACK, 0.5)}
          fillRule="evenodd"
        />
      </Svg>
      <View style={[styles.outline, { borderRadius: radius, height: diameter, width: diameter }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  outline: { borderColor: COLORS.WHITE, borderWidth: 1, position: 'absolute' },
})
