/*
 * Draws the hexagon as an absolutely positioned layer and then the children, which therefore lie
 * on top and don't depend on `size` for their layout.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { hexagonStyles } from './styles'

interface Props {
  readonly borderColor: string
  readonly color: string
  readonly size: number
  readonly style?: StyleProp<ViewStyle>
}

/**
 * The outline keeps half a unit from each edge of the 22 by 24 view box, from 0.5 to 21.5 across.
 * That leaves room for the outer half of the border, whose default width is 1.
 */
const OUTLINE = [
  'M12.5 0.9',
  'L20 5.2 C20.93 5.74 21.5 6.73 21.5 7.8',
  'L21.5 16.2 C21.5 17.27 20.93 18.26 20 18.8',
  'L12.5 23.1 C11.57 23.63 10.43 23.63 9.5 23.1',
  'L2 18.8 C1.07 18.26 0.5 17.27 0.5 16.2',
  'L0.5 7.8 C0.5 6.73 1.07 5.74 2 5.2',
  'L9.5 0.9 C10.43 0.37 11.57 0.37 12.5 0.9',
  'Z',
].join(' ')

/** An outlined hexagon around its children, such as a player's rank. */
export const HexagonWithBorder = ({
  borderColor,
  children,
  color,
  size,
  style,
}: PropsWithChildren<Props>) => (
  <View style={[hexagonStyles.container, style]}>
    <Svg height={size} style={hexagonStyles.layer} viewBox="0 0 22 24" width={size}>
      <Path d={OUTLINE} fill={color} fillRule="nonzero" stroke={borderColor} />
    </Svg>
    {children}
  </View>
)
