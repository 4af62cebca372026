/*
 * Draws one outline twice, first in the shadow's colour and 2 units lower, then in the face's
 * colour. The order matters, since the face must cover all of the shadow but its lower rim. The
 * children come last, above both.
 */
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Path, Svg } from '@/platform/views/svg'
import { hexagonStyles } from './styles'

interface Props {
  readonly color: string
  readonly shadowColor: string
  /**
   * Side of the square drawing, shadow included. The face spans 28 of its 32 units, so a size of
   * 64 gives a face 56 wide.
   */
  readonly size: number
}

/**
 * Ends near 29.5, so the shadow, moved down by 2, still fits into the 32 units.
 */
const FACE = [
  'M18.03 1.01',
  'L28.03 6.37 C29.33 7.07 30.14 8.42 30.14 9.89',
  'L30.14 20.11 C30.14 21.58 29.33 22.93 28.03 23.63',
  'L18.03 28.99 C16.85 29.62 15.43 29.62 14.25 28.99',
  'L4.25 23.63 C2.95 22.93 2.14 21.58 2.14 20.11',
  'L2.14 9.89 C2.14 8.42 2.95 7.07 4.25 6.37',
  'L14.25 1.01 C15.43 0.38 16.85 0.38 18.03 1.01',
  'Z',
].join(' ')

/** A hexagon with a shadow. Its children, such as a team's rank, are drawn on it. */
export const HexagonWithShadow = ({
  children,
  color,
  shadowColor,
  size,
}: PropsWithChildren<Props>) => (
  <View style={hexagonStyles.container}>
    <View style={hexagonStyles.layer}>
      <Svg height={size} viewBox="0 0 32 32" width={size}>
        <Path d={FACE} fill={shadowColor} transform="translate(0, 2)" />
        <Path d={FACE} fill={color} />
      </Svg>
    </View>
    {children}
  </View>
)
